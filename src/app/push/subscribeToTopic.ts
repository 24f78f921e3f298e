import type { StoreOperation } from '@/app/store/types/RootState';
import { hostOS } from '@/platform/host';
import { FirebaseCloudMessage } from './FirebaseCloudMessage';
import { PushMessage } from './PushMessage';

/** Has this phone hear the messages of a topic, or no longer. */
export const subscribeToTopic =
  (topic: string, on = true): StoreOperation<Promise<void>> =>
  async () => {
    if (hostOS() === 'android') await FirebaseCloudMessage.needSubscribeToSpecificTopic(topic, on);
    else await PushMessage.subscribeToTopic(topic, on);
  };
