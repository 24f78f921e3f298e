import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { actionTab, lists, opens } from './sideTab';

export const Device = actionTab(() => ({
  tabBarIconName: 'pairedWatches',
  tabBarColor: '#01748E',
  tabBarLabel: i18n.t('PAIREDWATCHES'),
  tabBarOnPress: opens('SettingDevice'),
}));

export const Music = actionTab(() => ({
  tabBarIconName: 'music',
  tabBarColor: '#d80c56',
  tabBarLabel: i18n.t('MUSIC'),
  filterCondition: lists('IMusicCenterProtocol'),
  tabBarOnPress: () => void ble.startMusicCenter(),
}));

let ringsNext = true;

/** One press makes the watch ring, the next one stops it. */
export const FindMe = actionTab(() => ({
  tabBarIconName: 'warning',
  tabBarColor: '#D42625',
  tabBarLabel: i18n.t('FIND ME'),
  filterCondition: ble.isSupportFindDevice,
  tabBarOnPress: () => {
    ble.findDevice(ringsNext).catch(noop);
    ringsNext = !ringsNext;
  },
}));
