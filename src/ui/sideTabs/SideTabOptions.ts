import type { ComponentType } from 'react';
import type { IconName } from '../icons/glyphs';

/** How a page stands in the list of its shell. */
export interface SideTabOptions {
  tabBarIconName: IconName;
  tabBarColor: string;
  tabBarIconSize?: number;
  tabBarLabel: string;
  /** Makes the row an action that opens no page. */
  tabBarOnPress?: () => void;
  /** The row is there only while this answers true. */
  filterCondition?: () => boolean;
  /** The page is a control that stands in its row. */
  extrasMode?: boolean;
  noTitle?: boolean;
  /** Width of the list while this page is open. */
  lineSpreadWidth?: number;
}

/** What a shell hands to its pages. */
export interface SideTabPageProps {
  /** A page is open. */
  spread: boolean;
  fullWidth: number;
  /** The watch that was disconnected last. */
  deviceId?: string | null;
  /** Closes the page; with no page open, leaves the shell. */
  goBack: () => void;
  onSpread: () => void;
  quit: () => void;
}

/** A page's place in the list; a function gives it anew whenever the list is drawn, and may ask for texts. */
export type SideTabEntry = SideTabOptions | (() => SideTabOptions);

/** A page that carries its place in the list with it. */
export type SideTabPage = ComponentType<SideTabPageProps> & { navigationOptions: SideTabEntry };

export const optionsOf = (entry: SideTabEntry): SideTabOptions =>
  typeof entry === 'function' ? entry() : entry;

export interface SideTabConfig {
  tabBarOptions: {
    /** Width of a row while no page is open. */
    lineWidth: number;
    /** Width of the list while one is. */
    lineSpreadWidth: number;
    /** Height of a row and of a page's title. */
    lineHeight: number;
    /** Lines between the rows while no page is open. */
    lineBorder?: boolean;
  };
  /** The shell is itself a page of another one. */
  notRoot?: boolean;
  extraPaddingTop?: number;
  /** Without the button that leaves the settings. */
  iot?: boolean;
  /** Routes in the order of their rows; without it, as they are declared. */
  order?: readonly string[];
  initialRouteName?: string;
  /** The back key never changes the page, whatever this says. */
  backBehavior?: 'none';
}

export interface SideTab {
  name: string;
  Page: SideTabPage;
  options: SideTabOptions;
}
