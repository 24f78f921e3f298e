/*
 * Switches the bottle's two push topics on or off, neither waiting for them nor passing on a
 * rejection.
 */
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import type { StoreOperation } from '@/app/store/types/RootState';

export const shouldSubscribeBottleTopic =
  (on: boolean): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    for (const topic of ['ebrolt', 'ebrolt-firmware'])
      dispatch(subscribeToTopic(topic, on)).catch(() => {});
  };
