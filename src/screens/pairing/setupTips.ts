import { navigateAction } from '@/app/navigation/navigationActions';
import type { ParamsOf, Route } from '@/app/navigation/routes';
import { stateStore } from '@/app/store/stateStore';

const open =
  <Name extends Route>(page: Name, params: ParamsOf<Name>) =>
  () =>
    void stateStore.dispatch(navigateAction(page, { params }));

/** The pages after a pairing that make the watch ready for calls; each leads to the next, and the last to the devices. */
export const goDeviceSetting = open('SettingDevice', { isFromSetting: true });
export const setupEnd = open('BlueTip', { type: 'END', next: goDeviceSetting });
export const setupCenter = open('BlueTip', { type: 'CENTER', next: setupEnd });

// An agreed name without a caller here.
export const setupStart = open('BlueTip', { type: 'START', next: setupCenter });
