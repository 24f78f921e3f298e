import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { linkNumber } from '@/device/linkState';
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

/** The link over which a watch was last made to ring. */
let ringing: number | undefined;

/** One press makes the watch ring, the next one stops it. A watch that left rings no longer. */
export const FindMe = actionTab(() => ({
  tabBarIconName: 'warning',
  tabBarColor: '#D42625',
  tabBarLabel: i18n.t('FIND ME'),
  filterCondition: ble.isSupportFindDevice,
  tabBarOnPress: () => {
    const isNew = ringing !== linkNumber();
    ringing = isNew ? linkNumber() : undefined;
    ble.findDevice(isNew).catch(noop);
  },
}));
