import { hostOS } from '@/platform/host';

/** On iOS, what is shown while a dialog closes is lost, so it waits for the dialog. */
export const iosDelayDecorator =
  <Argument>(run: (argument: Argument) => void, delay = 600) =>
  (argument: Argument): void => {
    if (hostOS() === 'ios') setTimeout(() => run(argument), delay);
    else run(argument);
  };
