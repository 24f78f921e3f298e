import { showToast } from './showToast';

/** The app's own short report near the bottom of the window. An empty text shows nothing. */
export const IToast = {
  show: (text: string | undefined, duration = 2000): void => showToast(text ?? '', duration),

  /** Calls `done` right after the toast has gone. */
  showWithCompleted: (text: string | undefined, duration = 2000, done = () => {}): void =>
    showToast(text ?? '', duration, done),
};
