import type { State } from '@/app/config/watchLink';
import { Wearable } from '../link/Wearable';
import { WearableEvent } from '../link/WearableEvent';

/** The state of the link, once everybody has heard of every change up to it. */
export const linkState = (): Promise<State> => WearableEvent.inTurn(() => Wearable.getState());

/** The first of the states that the link comes to from now on; nothing when the time is up before. */
export const linkBecomes = (states: readonly State[], ms: number): Promise<State | undefined> =>
  new Promise((resolve) => {
    const settle = (state?: State) => {
      clearTimeout(timer);
      subscription.remove();
      resolve(state);
    };
    const timer = setTimeout(settle, ms);
    const subscription = WearableEvent.addListener('ConnectStateEvent', (state) => {
      if (states.includes(state)) settle(state);
    });
  });
