import type { ComponentType } from 'react';
import type { Phone } from '../phone/Phone';

/** What a file of `controls/` exports: one section of the panel. */
export interface PanelControl {
  title: string;
  /** Sections stand in the order of these numbers. */
  place: number;
  Control: ComponentType<{ phone: Phone; startAgain: () => void }>;
}
