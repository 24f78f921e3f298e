import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('CustomWatchButtonsModule', {
  isCurrentVersionSupport: () => true,
  getCustomWatchButtonsCallback: tells('watchButtons'),
  setCustomWatchButton: ({ memory }, button, buttonFunction) => {
    memory.watchButtons = memory.watchButtons.with(button, buttonFunction);
  },
  enableEvent: switches('CustomWatchButtonsEvent'),
});
