import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppConstants } from '@/app/config/AppConstants';
import { i18n } from '@/i18n/i18n';
import { scaleImages } from '@/scale/dashboard/scaleImages';
import { CircleNumber } from '@/scale/setup/CircleNumber';
import { mixin, themes } from '@/ui';

export const ACCENT = '#dd424b';

const screens = [
  ['weightTrend', 'weightTrend'],
  ['userId', 'userId'],
  ['bmi', 'BMI'],
  ['muscleMass', 'MuscleMass'],
  ['boneMass', 'BoneMass'],
  ['bodyFat', 'FatMass'],
  ['bodyWater', 'Bodywater'],
  ['hr', 'HeartRate'],
  ['weather', 'Weather'],
] as const;

const Title = ({ at }: { at: number }) => (
  <Text role="heading" style={styles.title}>
    {i18n.t('tarvelTutorialTitles')[at]}
  </Text>
);

const Words = ({ children }: { children: ReactNode }) => (
  <Text style={styles.text}>{children}</Text>
);

const Feet = () => (
  <Image source={AppConstants.tarvelFootDrawingImage} contentFit="contain" style={styles.feet} />
);

/** Every second fragment is bold. */
const tip = (row: number) => (
  <Words>
    {i18n.t('tarvelTips')[row]?.map((fragment, at) => (
      <Text key={at} style={at % 2 === 1 && themes.face.Bold}>
        {at > 0 ? ` ${fragment}` : fragment}
      </Text>
    ))}
  </Words>
);

/** Each is a text, a row of the tips, or what it is drawn as. */
const Steps = ({ of }: { of: ReactNode[] }) =>
  of.map((step, at) => (
    <View key={at} style={styles.step}>
      <CircleNumber title={String(at + 1)} radius={11} fontSize={14} bgColor={ACCENT} />
      <View style={styles.rest}>
        {typeof step === 'number' ? (
          tip(step)
        ) : typeof step === 'string' ? (
          <Words>{step}</Words>
        ) : (
          step
        )}
      </View>
    </View>
  ));

function Weighing() {
  // Some languages have a step less.
  const [introduction, ...steps] = i18n.t('tarvelTutorial1');
  return (
    <>
      <Title at={0} />
      <Words>{introduction}</Words>
      <Steps of={steps} />
      <Feet />
    </>
  );
}

const Advice = () => (
  <>
    <Title at={1} />
    {i18n.t('tarvelTutorial2').map((advice, at) => (
      <View key={at} style={styles.step}>
        <Text style={styles.check}>✓</Text>
        <Text style={[styles.text, styles.rest]}>{advice}</Text>
      </View>
    ))}
    <Feet />
  </>
);

const paragraphs = (key: 'tarvelTutorial3' | 'tarvelTutorial4') =>
  i18n.t(key).map((text, at) => <Words key={at}>{text}</Words>);

const Screens = () => (
  <>
    <Title at={2} />
    <View style={styles.grid}>
      {screens.map(([picture, label]) => (
        <View key={picture} style={styles.item}>
          <Image
            source={scaleImages.tutorial[picture]}
            contentFit="contain"
            style={styles.screen}
          />
          <Text style={styles.label}>{i18n.t(label)}</Text>
        </View>
      ))}
    </View>
    {paragraphs('tarvelTutorial3')}
    <Steps of={[0, 1, 2, 3]} />
  </>
);

const Units = () => (
  <>
    <Title at={3} />
    {paragraphs('tarvelTutorial4')}
    <Steps of={[0, 1, 4, 5]} />
  </>
);

function Unknown() {
  const tapStranger = (
    <View style={[styles.line, i18n.locale === 'he' && styles.hebrew]}>
      {tip(8)}
      <Image source={scaleImages.unknownUser} style={styles.stranger} />
      {tip(9)}
    </View>
  );
  return (
    <>
      <Title at={4} />
      <Steps of={[0, 1, 4, 6, 7]} />
      <Title at={5} />
      <Steps of={[0, 1, 4, 6, tapStranger]} />
    </>
  );
}

export const pages = [Weighing, Advice, Screens, Units, Unknown];

const { zoom } = mixin;
const { large, middle, verySmall } = themes.fontSize;

const styles = StyleSheet.create({
  title: {
    ...mixin.boldFont(large, themes.color.normalTextColor, 2),
    lineHeight: zoom(large + 6),
    marginVertical: zoom(8),
    textAlign: 'center',
  },
  text: { ...mixin.regularFont(middle), lineHeight: zoom(middle + 5) },
  step: { flexDirection: 'row', alignItems: 'center', gap: zoom(10) },
  rest: { flex: 1 },
  check: { fontSize: 20, color: ACCENT },
  feet: { width: zoom(240), height: zoom(240), alignSelf: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: zoom(8) },
  item: { width: '33.3%', alignItems: 'center' },
  screen: { width: zoom(75), height: zoom(75) },
  label: { ...mixin.regularFont(verySmall), lineHeight: zoom(verySmall + 4), textAlign: 'center' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
  /** The sentence around the picture is read from the right. */
  hebrew: { flexDirection: 'row-reverse' },
  stranger: { width: 25, height: 25 },
});
