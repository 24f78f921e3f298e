/*
 * Delivers the push token to the app as an event and passes topic subscriptions on to the phone.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'PushMessageModule',
  only: 'ios',
  create: (phone) => ({
    init: () => {
      const event = { type: 0, content: phone.push.token };
      // Waits until the running code is done, so a listener added right after init still hears the
      // token.
      queueMicrotask(() => phone.emit('PushMessageModule', 'PushMessageEvent', event));
    },
    updateTokenSuccess: () => {},
    subscribeToTopic: (topic: string, on: boolean) => phone.push.subscribe(topic, on),
  }),
};
