import { createReducer } from '@reduxjs/toolkit';
import { AppActions } from '../actions/AppActions';
import type { AccountState } from '../types/account';

export const accountStart = (): AccountState => ({
  status: 'Unauthorized',
  expiresTime: -1,
  isThirdParty: false,
  account_id: '',
  lacks: ['identity', 'settings', 'links', 'profile', 'products', 'devices', 'goals', 'firstPage'],
});

export const account = createReducer(accountStart, (builder) => {
  builder
    .addCase(AppActions.account, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(AppActions.resetGoals, (state) => {
      state.goals = undefined;
    });
});
