import { onAppState } from '@/platform/lifecycle/appState';

let front = true;
let stopHearing = () => {};

/** Whether the app is what its user looks at. */
export const isInFront = (): boolean => front;

/** Called when the app sets itself up, which it does in front. */
export function followFront(): void {
  stopHearing();
  front = true;
  stopHearing = onAppState((state) => {
    front = state === 'active';
  });
}
