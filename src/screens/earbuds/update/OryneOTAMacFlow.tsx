/*
 * Explains in four numbered steps how to update the earbuds with a computer, with a link and a
 * button to the download page. The steps take their way back as a prop, so the same content serves
 * both as a screen of its own and inside an overlay.
 */
import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { earbudsUpdatePictures as pictures } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { buildSettings } from '@/platform/buildSettings';
import { openOutside } from '@/platform/links';
import { useClose } from '@/screens/shared/useClose';
import { Button, mixin, themes } from '@/ui';
import { StepPage, stepStyles } from './StepPage';

/**
 * The circle keeps its size while the texts take the rest of the row, so long translations wrap
 * beside the number. Children go under the text, as the link and the note of the first step do.
 */
const Numbered = ({
  number,
  text,
  children,
}: PropsWithChildren<{ number: number; text: string }>) => (
  <View style={styles.step}>
    <View style={styles.circle}>
      <Text style={styles.number}>{number}</Text>
    </View>
    <View style={styles.texts}>
      <Text style={stepStyles.step}>{text}</Text>
      {children}
    </View>
  </View>
);

/** How to update the earbuds with a computer. */
export function ComputerSteps({ onBack }: { onBack: () => void }) {
  // Built once for both the visible link and the visit, so the address that is read is also the
  // one that opens. The site's base comes from the build settings.
  const address = `${buildSettings().earbudsSite}/oryneoftwareAppDownload`;
  const visit = () => void openOutside(address);
  // The button and the link in step 1 do the same; the written address also lets the user type it
  // on the computer.
  return (
    <StepPage
      title={i18n.t('OryneSoftwareUpdate')}
      line={i18n.t('OryneNewSoftware')}
      warns
      onClose={onBack}
      buttons={<Button title={i18n.t('OryneDownload')} onPress={visit} style={styles.download} />}
    >
      <View style={styles.pictures}>
        <Image source={pictures.earbuds} contentFit="contain" style={styles.picture} />
        <Image source={pictures.laptop} contentFit="contain" style={styles.picture} />
      </View>
      <Text style={stepStyles.heading}>{i18n.t('OryneStepsBelow')}</Text>
      <Numbered number={1} text={i18n.t('OryneVisit')}>
        <Text role="link" style={[stepStyles.note, stepStyles.link]} onPress={visit}>
          {address}
        </Text>
        <Text style={stepStyles.note}>{i18n.t('OryneAlertUsingAndriodAppUpdate')}</Text>
      </Numbered>
      <Numbered number={2} text={i18n.t('OryneOpenMacTool')} />
      <Numbered number={3} text={i18n.t('OryneFollowMacInstructions')} />
      <Numbered number={4} text={i18n.t('OryneUpdateOnMacTakeTime')} />
    </StepPage>
  );
}

/**
 * The form used as a screen, where going back means closing that screen.
 */
export const OryneOTAMacFlow = () => <ComputerSteps onBack={useClose()} />;

const { zoom } = mixin;
const { red, white } = themes.color;

/**
 * The pictures share the free height equally side by side and keep at least zoom(60) when the
 * texts are long. The circle is round because its radius is half its side, 11 of 22, so change
 * those together.
 */
const styles = StyleSheet.create({
  pictures: {
    flex: 1,
    flexDirection: 'row',
    alignSelf: 'stretch',
    gap: zoom(12),
    minHeight: zoom(60),
  },
  picture: { flex: 1 },
  step: { flexDirection: 'row', alignSelf: 'stretch', gap: zoom(12) },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: zoom(22),
    height: zoom(22),
    borderRadius: zoom(11),
    backgroundColor: red,
  },
  number: { ...mixin.boldFont(13, white), lineHeight: zoom(18) },
  texts: { flex: 1, gap: zoom(4) },
  download: { width: '70%' },
});
