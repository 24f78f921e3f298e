import type { ComponentType } from 'react';
import type { Phone } from '../phone/Phone';

export interface ControlProps {
  phone: Phone;
  startAgain: () => void;
  /** Takes another phone, with which the named scene begins. */
  startScene: (name: string) => void;
}

export type PanelGroup = 'Phone' | 'Watch' | 'Earbuds' | 'Scale' | 'Service' | 'Logs';

/** What a file of `controls/` exports: one section of the panel. */
export interface PanelControl {
  title: string;
  group: PanelGroup;
  /** A group's sections stand in the order of these numbers. */
  place: number;
  Control: ComponentType<ControlProps>;
}
