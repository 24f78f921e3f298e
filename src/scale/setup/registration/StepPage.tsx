import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Picture } from '@/app/config/pictures';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { mixin, themes } from '@/ui';
import { Illustration, Line, SetupPage } from '../SetupPage';

export const useIsWifiChange = (): boolean =>
  useSelector(({ iot }: RootState) => iot.tarvel.wifiInfo.isModify);

interface StepPageProps {
  /** Of a set-up; a change of the network has its own. */
  title?: string;
  text: string;
  /** Under the text. */
  hint?: string | false;
  picture: Picture;
  /** Under the picture. */
  children?: ReactNode;
  buttons: ReactNode;
}

/** A step on the way to the scale: what to do, and a picture of that. */
export function StepPage({ title = i18n.t('setup'), hint, ...step }: StepPageProps) {
  const isWifiChange = useIsWifiChange();
  return (
    <SetupPage
      title={isWifiChange ? i18n.t('UpdateWiFiConfigTitle') : title}
      buttons={step.buttons}
    >
      <View style={styles.texts}>
        <Line style={styles.text}>{step.text}</Line>
        {Boolean(hint) && <Line>{hint}</Line>}
      </View>
      <Illustration source={step.picture} />
      {step.children}
    </SetupPage>
  );
}

const { zoom } = mixin;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  // The picture stays where it is when the texts change.
  texts: { justifyContent: 'center', gap: zoom(4), minHeight: zoom(76) },
  text: { ...mixin.mediumFont(middle), lineHeight: zoom(middle + 6) },
});
