/*
 * Defines tabs that act on a press instead of showing a page: one opens a screen, one starts the
 * music center and one toggles the ringing of the watch.
 */
import { toldOverThisLink } from '@/app/calls/thisLink';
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

/** One press makes the watch ring, the next one stops it. A watch that left rings no longer. */
export const FindMe = actionTab(() => ({
  tabBarIconName: 'warning',
  tabBarColor: '#D42625',
  tabBarLabel: i18n.t('FIND ME'),
  filterCondition: ble.isSupportFindDevice,
  tabBarOnPress: () => {
    // Nothing is stored before the first press, so that one sends true; the second finds true and
    // sends false.
    const rings = !toldOverThisLink().get(FindMe);
    // Stored before the call goes out, so a quick second press already sees it.
    toldOverThisLink().set(FindMe, rings);
    ble.findDevice(rings).catch(noop);
  },
}));
