import type { AppDispatch, StateReader, StoreOperation } from '@/app/store/types/RootState';

/** What the HTTP tool is given when the app sets itself up. */
export interface Registration {
  dispatch: AppDispatch;
  getState: StateReader;
  /** Gives the operation that signs out. */
  unauthorizedAction: () => StoreOperation<unknown>;
}

let registered: Registration | undefined;

export function register(registration: Registration): void {
  registered = registration;
}

/** Fails until the app has set itself up. */
export function registration(): Registration {
  if (!registered) throw new Error('A request was made before the app had set itself up');
  return registered;
}

/** The index of the selected server set in every setting that has one value for each. */
export const serverSet = (): 0 | 1 => (registration().getState().local.env ? 1 : 0);
