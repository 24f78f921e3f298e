import type { ComponentType } from 'react';
import type { Phone } from '../phone/Phone';

export interface ControlProps {
  phone: Phone;
  startAgain: () => void;
  /** Takes another phone, with which the named scene begins. */
  startScene: (name: string) => void;
}

/** One of these is open at a time. */
export const foldedGroups = ['Phone', 'Watch', 'Earbuds', 'Scale', 'Service', 'Logs'] as const;

/** What is at hand stands beside the phone, and how it all starts above the groups: both are always in sight. */
export type PanelGroup = 'At hand' | 'Start' | (typeof foldedGroups)[number];

/** What a file of `controls/` exports: one section of the panel. */
export interface PanelControl {
  title: string;
  group: PanelGroup;
  /** A group's sections stand in the order of these numbers. */
  place: number;
  Control: ComponentType<ControlProps>;
}
