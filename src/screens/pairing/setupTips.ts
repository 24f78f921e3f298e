import { navigateAction } from '@/app/navigation/navigationActions';
import { stateStore } from '@/app/store/stateStore';

const open = (page: string, params: object) => () =>
  void stateStore.dispatch(navigateAction(page, { params }));

/** The pages after a pairing that make the watch ready for calls; each leads to the next, and the last to the devices. */
export const goDeviceSetting = open('SettingDevice', { isFromSetting: true });
export const setupEnd = open('BlueTip', { type: 'END', next: goDeviceSetting });
export const setupCenter = open('BlueTip', { type: 'CENTER', next: setupEnd });
export const setupStart = open('BlueTip', { type: 'START', next: setupCenter });
