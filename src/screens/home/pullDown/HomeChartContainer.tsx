import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { useAlert } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { HomeDashboard } from '../dashboard/HomeDashboard';
import { Pull } from './Pull';
import { syncNow } from './syncNow';
import { useExpectedSize } from './useExpectedSize';

/** The values of the chosen period. Pulled down and let go, they are read anew. */
export function HomeChartContainer() {
  const { dispatch, getState } = useStore<RootState>();
  const { alert } = useAlert();
  const expected = useExpectedSize();
  const [size, setSize] = useState(expected);

  const sync = async () => {
    if (await ble.isBluetoothOpen()) {
      await (dispatch as AppDispatch)(syncNow());
      return;
    }
    const onConfirm = () => void ble.openBluetooth().catch(() => {});
    alert({ labels: i18n.t('openBluetooth'), confirm: true, onConfirm });
  };
  const [pull] = useState(
    () =>
      new Pull(
        () => getState().control.reload === 0,
        () => void sync().catch(() => {}),
      ),
  );
  const measure = ({ width, height }: typeof size) => {
    // A page that is covered has no size, and gets the old one back.
    if (height === 0) return;
    pull.measure(height);
    if (width !== size.width || height !== size.height) setSize({ width, height });
  };
  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}
      {...pull.handlers}
    >
      <Animated.Text
        aria-hidden
        style={[styles.sign, { opacity: pull.sign, transform: [{ scale: pull.sign }] }]}
      >
        {i18n.t('loading')}
      </Animated.Text>
      <Animated.View style={[styles.content, { transform: [{ translateY: pull.offset }] }]}>
        <HomeDashboard {...size} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch' },
  content: { flex: 1 },
  sign: {
    ...mixin.lightFont(14),
    lineHeight: mixin.zoom(20),
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
  },
});
