import { createReducer } from '@reduxjs/toolkit';
import { AppActions } from '../actions/AppActions';
import { handlersOf } from '../handlers';
import type { ControlState } from '../types/control';

export const controlStart = (): ControlState => ({
  loading: 0,
  reload: 0,
  sportLoad: 0,
  reminderLoad: 0,
  deleteMode: { reminder: false, device: false },
  showFotaUpdateTip: true,
  manualSync: false,
  isNewUser: false,
});

const { count, merge, replace } = handlersOf(controlStart);

export const control = createReducer(controlStart, (builder) => {
  builder
    .addCase(AppActions.loading, count('loading'))
    .addCase(AppActions.reload, count('reload'))
    .addCase(AppActions.sportLoad, count('sportLoad'))
    .addCase(AppActions.reminderLoad, count('reminderLoad'))
    .addCase(AppActions.deleteMode, merge('deleteMode'))
    .addCase(AppActions.showFotaUpdateTip, replace('showFotaUpdateTip'))
    .addCase(AppActions.manualSync, replace('manualSync'))
    .addCase(AppActions.isNewUser, replace('isNewUser'));
});
