/*
 * Shows one line under the device's name: the time of the last sync, or a warning while useOffline
 * reports trouble. The time comes from the store and is written in the user's order of day, month
 * and year.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { getFormatString } from '@/app/utils/dates/parts';
import { i18n } from '@/i18n/i18n';
import { useDateOrder } from '@/screens/shared/useDateOrder';
import { mixin } from '@/ui/theme/mixin';
import { useOffline } from './useOffline';

/** When the device was last read; without a network, that there is none. The line keeps its room. */
export function LastSync() {
  const syncTime = useSelector(({ local }: RootState) => local.device.syncTime);
  const order = useDateOrder();
  const isOffline = useOffline();
  // A device that was never read has no time. The text is then empty, but the line is still drawn,
  // so nothing below it moves.
  const synced = syncTime && dayjs(syncTime);
  const text = synced
    ? `${i18n.t('LASTSYNC')} ${synced.format(getFormatString(order))} ${i18n.t('at')} ${synced.format('HH:mm')}`
    : '';
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.line, isOffline && styles.warning]}>
      {isOffline ? i18n.t('outLineAlert') : text}
    </Text>
  );
}

/**
 * Both styles end up with the same line height, so changing to the larger warning font does not
 * shift the text.
 */
const styles = StyleSheet.create({
  line: {
    ...mixin.lightFont(12, '#5d626b', 0.3),
    lineHeight: mixin.zoom(16),
    height: mixin.zoom(16),
    textAlign: 'center',
  },
  warning: { ...mixin.mediumFont(13, '#a34700'), lineHeight: mixin.zoom(16) },
});
