import { stateStore } from './stateStore';

/** Ends work for a person who has signed out since it began. */
export class SessionOver extends Error {}

/**
 * The id of the account that is signed in, and of whose rows are read and written: the empty text between two sessions,
 * and until the service has said whose the new one is.
 */
export const signedInId = (): string => stateStore.getState().account.account_id;
