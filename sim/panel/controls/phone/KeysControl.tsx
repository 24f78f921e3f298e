/*
 * Shows whether the on-screen keyboard is wanted and passes each tick to the keyboard module. The
 * control keeps no state of its own, so the box follows what wanted() says.
 */
import type { PanelControl } from '../../PanelControl';

interface Keyboard {
  [operation: string]: (...args: never[]) => unknown;
  wanted: () => boolean;
  want: (on: boolean) => void;
}

export const control: PanelControl = {
  title: 'Keyboard',
  group: 'Phone',
  place: 25,
  Control: ({ phone }) => {
    const keyboard = phone.module<Keyboard>('Keyboard');
    return (
      <label>
        On-screen keyboard
        <input
          type="checkbox"
          checked={keyboard.wanted()}
          onChange={({ target }) => keyboard.want(target.checked)}
        />
      </label>
    );
  },
};
