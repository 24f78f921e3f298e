import type { ComponentType } from 'react';

/** What a file of `shows/` exports: a group of widgets in all their states, on one page. */
export interface Show {
  title: string;
  Page: ComponentType;
}
