import type { Handset } from './Handset';

const response = (granted: boolean) => ({
  granted,
  status: granted ? 'granted' : 'denied',
  canAskAgain: granted,
  expires: 'never',
});

/** The two operations of an Expo module for one of the simulated phone's permissions. */
export const permission = (handset: Handset, name: string) => ({
  get: handset.late(() => response(handset.phone.permissions.isGranted(name))),
  request: handset.late(() => response(handset.phone.permissions.ask(name) === 'granted')),
});
