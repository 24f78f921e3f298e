/*
 * Puts a link on the panel that opens the widget gallery in a new tab.
 */
import type { PanelControl } from '../../PanelControl';

export const control: PanelControl = {
  title: 'Widgets',
  group: 'Phone',
  place: 95,
  Control: () => (
    <a href="./gallery.html" target="_blank">
      All widgets in their states
    </a>
  ),
};
