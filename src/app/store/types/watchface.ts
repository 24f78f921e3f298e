import type { SlotWidgetName, WidgetName, WidgetPosition } from '@/app/config/faceWidgets';

export interface Point {
  x: number;
  y: number;
}

/** A wallpaper is named by its position: what stands for its picture changes with each build. */
export type Background = { wallpaper: number } | { uri: string };

export interface SlotWidget {
  name: SlotWidgetName;
  /** Which of the widget's pictures. */
  type: number;
  /** On the editor's face, which is 240 wide. */
  point: Point;
}

/** Free (undefined), reserved by the home time zone (null) or taken. JSON can't tell the first two apart. */
export type Slot = SlotWidget | null | undefined;

export interface ZoneTime {
  name: 'zone';
  type: WidgetPosition;
  color: string;
}

/** A custom face as its maker composes it. Each number is a position in a list; -1 is none. */
export interface WatchFaceDesign {
  background?: Background;
  dial?: number;
  /** On a Halvo 0 is the second hand. */
  hand?: number;
  struct?: number;
  tapHeres?: Slot[];
  zoneTime?: ZoneTime;
}

/** The editor's flags: a widget's is on while it is in the design or waits for its place. */
export interface WatchfaceConfig extends Partial<Record<WidgetName, boolean>> {
  /** The free slots can be tapped. */
  canTap?: boolean;
  /** What waits for its place. The home time zone has a colour once its side was chosen. */
  temp?: { name: SlotWidgetName | 'zone'; type: number; color?: string } | null;
}
