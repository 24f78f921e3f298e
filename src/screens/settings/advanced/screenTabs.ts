/*
 * Defines the advanced rows that lead to a page of their own instead of holding a switch. Each
 * hands actionTab a function for its icon, colour, label and condition, and its press goes to the
 * page named in opens. The first two rows depend on a single protocol, the last two on conditions
 * that read the store when called, so they follow the watch then in use.
 */
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { isHalvo } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { hasCustomButtons } from '../CustomWatchButtons/hasCustomButtons';
import { actionTab, lists, opens } from '../sideTab';

// The rows whose pages take the whole screen.

export const CalibrationAdvanced = actionTab(() => ({
  tabBarIconName: 'calibration',
  tabBarColor: '#c6ce83',
  tabBarLabel: i18n.t('CALIBRATION'),
  filterCondition: lists('IAdjustTimeProtocol'),
  tabBarOnPress: opens('Calibration'),
}));

export const NightModeAdvanced = actionTab(() => ({
  tabBarIconName: 'nightMode',
  tabBarColor: '#7e318e',
  tabBarLabel: i18n.t('NIGHTMODE'),
  filterCondition: lists('IAnalogModeProtocol'),
  tabBarOnPress: opens('NightMode'),
}));

export const PresetAnswers = actionTab(() => ({
  tabBarIconName: 'presetAnswers',
  tabBarColor: '#4B98D1',
  tabBarLabel: i18n.t('PRESETANSWERS'),
  filterCondition: () => hostOS() === 'android' && isHalvo(stateStore.getState().local.device.type),
  tabBarOnPress: opens('AnswersHome'),
}));

export const CustomWatchButtonsPage = actionTab(() => ({
  tabBarIconName: 'customWatch',
  tabBarColor: '#A2CB4D',
  tabBarLabel: i18n.t('CUSTOMWATCHBUTTONS'),
  // The protocol is asked first, so hasCustomButtons looks at the local state only for a watch
  // that supports the protocol.
  filterCondition: () =>
    ble.isSupportProtocol('ICustomWatchButtonsProtocol') &&
    hasCustomButtons(stateStore.getState().local),
  tabBarOnPress: opens('CustomWatchButtons'),
}));
