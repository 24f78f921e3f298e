/*
 * Shows the current calibration step and leaves the decisions and the talk with the watch to
 * `useCalibration`. The step picks the message and the picture: the product at first, then a dial
 * put together from layers. Closing goes straight to `leave`, while the two buttons go through
 * `back` and `confirm`.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { devices } from '@/app/config/devices';
import { calibrationPictures } from '@/app/config/pictures/settings';
import { HALVO } from '@/app/config/productIds';
import { i18n } from '@/i18n/i18n';
import { mixin, NavigationButtons, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { FullPage } from '../parts/FullPage';
import { CalibrationStep, useCalibration } from './useCalibration';

const { INIT, MINUTE, HOUR, COMFIRM } = CalibrationStep;

/**
 * Each key has to translate to a list of lines, as the page maps over it. A step without an entry
 * here fails type checking where the message is looked up.
 */
const messages = {
  [INIT]: 'ClibrateUnlock',
  [MINUTE]: 'ClibrateMinutes',
  [HOUR]: 'ClibrateHour',
  [COMFIRM]: 'ClibrateSync',
} as const;

/** Sets the hands of a Halvo: by themselves, or one after the other with the crown. */
export function Calibration() {
  const { step, confirm, back, leave } = useCalibration();
  return (
    <FullPage title={i18n.t('CALIBRATION')} onClose={leave}>
      <View style={styles.message}>
        {i18n.t(messages[step]).map((line, position) => (
          <CentredText key={position} style={styles.line}>
            {line}
          </CentredText>
        ))}
      </View>
      <View style={styles.middle}>
        {step === INIT ? (
          <Image source={devices[HALVO]?.source} contentFit="contain" style={styles.product} />
        ) : (
          <Dial step={step} />
        )}
      </View>
      <NavigationButtons prev confirm onCancel={back} onOK={confirm} style={styles.buttons} />
    </FullPage>
  );
}

/**
 * The pictures lie on top of each other in the order written, the minute hand last. While the
 * minutes are set, the hour hand's layer is turned aside by 90 degrees; the dot goes at the last
 * step.
 */
function Dial({ step }: { step: CalibrationStep }) {
  const { watch, dot, hourHand, minuteHand } = calibrationPictures;
  return (
    <View style={styles.dial}>
      <Image source={watch} style={StyleSheet.absoluteFill} />
      {step !== COMFIRM && <Image source={dot} style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, step === MINUTE && styles.aside]}>
        <Image source={hourHand} style={StyleSheet.absoluteFill} />
      </View>
      <Image source={minuteHand} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const { zoom } = mixin;
const { middle } = themes.fontSize;

/**
 * The message keeps the height of three lines, so the picture doesn't move when a step has fewer.
 */
const styles = StyleSheet.create({
  message: { minHeight: 3 * zoom(middle + 7), marginTop: zoom(24), marginHorizontal: zoom(16) },
  line: { ...mixin.lightFont(middle), lineHeight: zoom(middle + 7) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  product: { width: '80%', height: '88%' },
  // On a short phone it stays clear of the buttons.
  dial: { height: '92%', maxHeight: zoom(300), aspectRatio: 1 },
  aside: { transform: [{ rotate: '90deg' }] },
  buttons: { marginBottom: zoom(40) },
});
