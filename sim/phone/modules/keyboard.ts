import type { PhoneModule } from '../Phone';

export const keyboardHeight = 260;

/**
 * The on-screen keyboard. It stays away while the phone counts as connected to a keyboard of keys, as it is at first:
 * whoever sits at a computer types on that.
 */
export const module: PhoneModule = {
  name: 'Keyboard',
  create: (phone) => {
    let wanted = false;
    let typing = false;
    const shown = () => wanted && typing;
    const height = () => (shown() ? keyboardHeight : 0);
    const change = (next: () => void) => {
      const before = shown();
      next();
      if (shown() !== before) phone.emit('Keyboard', 'height', height());
      phone.changed();
    };
    return {
      shown,
      height,
      wanted: () => wanted,
      want: (on: boolean) => change(() => (wanted = on)),
      typing: (on: boolean) => change(() => (typing = on)),
    };
  },
};
