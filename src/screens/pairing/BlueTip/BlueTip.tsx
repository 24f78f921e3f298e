import { Image } from 'expo-image';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useBackKey } from '@/screens/shared/useBackKey';
import { useParams } from '@/screens/shared/useParams';
import { mixin, NavigationButtons, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { aboutProduct } from '../aboutProduct';
import { PairingPage } from '../PairingPage';
import { goDeviceSetting } from '../setupTips';
import { SetupTipSteps, tipPicture, type SetupTipStep } from './tipPicture';

export interface TipParams {
  type: SetupTipStep;
  next: () => void;
}

/** How to connect the watch in the phone's own settings as well, so that it can take calls. */
export function BlueTip() {
  const { type: step = 'START', next } = useParams<'BlueTip'>();
  const product = useSelector((state: RootState) => state.local.device.type);
  useBackKey(goDeviceSetting);
  const { width, height } = useWindowDimensions();
  const isSmall = width <= 320 && height <= 568;
  const { text, textAlign } = SetupTipSteps[step];
  const isLast = step === 'END';
  const Line = textAlign === 'center' ? CentredText : Text;
  return (
    <PairingPage
      title={isLast ? i18n.t('step2').toUpperCase() : i18n.t('setup')}
      more={
        <View style={!isSmall && styles.lines}>
          {[aboutProduct(i18n.t(text), product)].flat().map((line, position) => (
            <Line key={position} style={[styles.line, isLast && position === 0 && styles.first]}>
              {line}
            </Line>
          ))}
        </View>
      }
      buttons={<NavigationButtons confirm onOK={next} />}
    >
      <Image
        source={tipPicture(step, product)}
        contentFit="contain"
        style={isSmall ? [styles.small, { width: width / 2, height: height / 2 }] : styles.picture}
      />
    </PairingPage>
  );
}

const { zoom } = mixin;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  lines: { gap: zoom(8) },
  line: {
    ...mixin.lightFont(middle, undefined, 0.5),
    lineHeight: zoom(middle + 7),
  },
  small: { flexShrink: 1, marginVertical: 10 },
  first: { marginBottom: 10 },
  picture: { width: '90%', height: '94%' },
});
