import { expect, test } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { stateStore } from '@/app/store/stateStore';
import { composeUserProfileForScale } from './composeUserProfileForScale';

test('the scale gets metric values, and a name for those without one', () => {
  const { store } = createAppStore();
  stateStore.register(store);
  store.dispatch(AppActions.account({ account_id: 'A1' }));
  store.dispatch(
    AppActions.localProfile({
      gender: 'MALE',
      height: 67,
      heightUnit: 'IMPERIAL',
      weight: 165,
      weightUnit: 'IMPERIAL',
      dateOfBirth: [1991, 0, 5],
    }),
  );
  expect(composeUserProfileForScale()).toEqual({
    accountId: 'A1',
    isMale: true,
    height: 170,
    weight: 75,
    birthday: '1991-01-05',
    pseudonym: 'AA',
  });
  store.dispatch(AppActions.localProfile({ dateOfBirth: [] }));
  expect(composeUserProfileForScale().birthday).toBe('1991-01-01');
});
