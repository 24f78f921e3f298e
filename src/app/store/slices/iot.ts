import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { AppActions } from '../actions/AppActions';
import type { IotState } from '../types/iot';
import { ebrolt, ebroltStart } from './ebrolt';
import { quendo, quendoStart } from './quendo';
import { tarvel, tarvelStart } from './tarvel';

export const iotStart = (): IotState => ({
  refreshing: false,
  product: '',
  tarvel: tarvelStart(),
  quendo: quendoStart(),
  ebrolt: ebroltStart(),
});

export const iot = combineReducers({
  refreshing: createReducer(false, (builder) => {
    builder.addCase(AppActions.refreshing, (_, { payload }) => payload);
  }),
  product: createReducer('', (builder) => {
    builder.addCase(AppActions.selectIotProduct, (_, { payload }) => payload);
  }),
  tarvel,
  quendo,
  ebrolt,
});
