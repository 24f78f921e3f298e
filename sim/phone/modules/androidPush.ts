/*
 * Hands the app, on Android alone, the push token and passes its topic subscriptions on.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'FirebaseCloudMessageModule',
  only: 'android',
  create: ({ push }) => ({
    registerFirebaseCloudMessaging: () => push.token,
    needSubscribeToSpecificTopic: (topic: string, on: boolean) => push.subscribe(topic, on),
  }),
};
