import { AppActions } from '@/app/store/actions/AppActions';
import { madeGood, nowLacks } from '@/app/store/lacks';
import type { AccountState } from '@/app/store/types/account';
import type { StoreOperation } from '@/app/store/types/RootState';

export type Outcome = NonNullable<AccountState['pairings']>[string];

export const noteOutcome =
  (name: string, outcome: Outcome): StoreOperation =>
  (dispatch, getState) => {
    const { pairings } = getState().account;
    dispatch(AppActions.account({ pairings: { ...pairings, [name]: outcome } }));
    dispatch(nowLacks('registrations'));
  };

/** Unless a later pairing has ended in another way. */
export const dropOutcome =
  (name: string, outcome: Outcome | undefined): StoreOperation =>
  (dispatch, getState) => {
    const { [name]: latest, ...others } = getState().account.pairings ?? {};
    if (!latest || latest !== outcome) return;
    dispatch(AppActions.account({ pairings: others }));
    if (Object.keys(others).length === 0) dispatch(madeGood('registrations'));
  };
