import type { WearableDevice } from '@/app/store/types/WearableDevice';

/** The stored device, while the app reaches for it after a start or a sign-in. */
export const localDevice: { stored: WearableDevice | undefined } = { stored: undefined };
