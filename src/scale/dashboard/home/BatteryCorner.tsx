/*
 * Shows the scale's battery in a corner of the home screen. The same corner hides a switch for the
 * log: enough quick presses turn it on, and as many again turn it off. It takes presses even when
 * there is no battery picture.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { LOGProtocol } from '@/scale/services/link/protocols';
import { ScaleConnectTool } from '@/scale/services/link/ScaleConnectTool';
import { Toast } from '@/ui/overlays/Toast';
import { scaleImages } from '../scaleImages';

const PRESSES = 9;
const WITHIN_MS = 5000;

/**
 * The outcome is told in a toast, a failure included, so the caller needn't wait or catch.
 */
async function switchLogger(isOn: boolean): Promise<void> {
  void ScaleConnectTool.init();
  try {
    await LOGProtocol.enableLogger(isOn);
    Toast.show(isOn ? 'Did enable logger.' : 'Did disable logger.');
  } catch {
    Toast.show(i18n.t('Failed'));
  }
}

/** For support: quick presses switch the log of the scale's link. */
function useLoggerSwitch() {
  // A ref, because counting presses needs no render. With since at -Infinity, the first press
  // opens a new span.
  const logger = useRef({ isOn: false, presses: 0, since: -Infinity });
  return () => {
    const own = logger.current;
    // The span runs from its first press and isn't prolonged by later ones. Nine presses at 500 ms
    // intervals take 4000 ms and switch the log. At 700 ms the eighth comes after 4900 ms, and the
    // ninth, after 5600, starts again at 1.
    if (Date.now() - own.since >= WITHIN_MS) Object.assign(own, { presses: 0, since: Date.now() });
    own.presses += 1;
    if (own.presses < PRESSES) return;
    // Resetting since makes the next press count from 1 again.
    Object.assign(own, { isOn: !own.isOn, since: -Infinity });
    void switchLogger(own.isOn);
  };
}

/**
 * A status without an entry here gets the full battery.
 */
const pictures: Record<string, typeof scaleImages.fullBattery> = {
  MEDIUM: scaleImages.mediumBattery,
  LOW: scaleImages.lowBattery,
};

export function BatteryCorner() {
  const status = useSelector(({ iot }: RootState) => iot.tarvel.deviceInfo.batteryInfo?.status);
  const press = useLoggerSwitch();
  return (
    <Pressable
      testID="battery"
      accessible={false}
      tabIndex={-1}
      style={styles.corner}
      onPress={press}
    >
      {!!status && status !== 'DISABLED' && (
        <Image
          source={pictures[status] ?? scaleImages.fullBattery}
          accessibilityLabel={i18n.t('Battery')}
          contentFit="contain"
          style={styles.picture}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 8, width: 45, height: 45, alignItems: 'center' },
  picture: { width: 40, height: 40 },
});
