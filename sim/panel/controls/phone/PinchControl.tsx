/*
 * Shows how to pinch with a mouse, and changes nothing.
 */
import type { PanelControl } from '../../PanelControl';

export const control: PanelControl = {
  title: 'Two fingers',
  group: 'Phone',
  place: 26,
  Control: () => <p>Hold Shift and drag: to the right they part, to the left they close</p>,
};
