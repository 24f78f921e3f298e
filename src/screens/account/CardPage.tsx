import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Picture } from '@/app/config/pictures';
import { CardButton, mixin, SkipButton, type IconName } from '@/ui';
import { OnboardingContainer } from './OnboardingContainer';
import { topMainStyles } from './onboardingStyles';

interface CardPageProps {
  image: Picture;
  /** On the card, one text a line. */
  labels: readonly string[];
  icon?: IconName;
  onPress: () => void;
  /** What passing over the card means. */
  skipText?: string;
  onSkip: () => void;
  progress: ReactNode;
  /** What the picture shows lies at its bottom. */
  isLow?: boolean;
}

/** A page with one large card to press, or to skip. */
export const CardPage = (props: CardPageProps) => (
  <OnboardingContainer image={props.image} isLow={props.isLow}>
    <View style={[topMainStyles.contentContainer, !props.isLow && styles.low]}>
      <CardButton
        labels={props.labels}
        icon={props.icon}
        iconSize={45}
        onPress={props.onPress}
        wrapperStyle={styles.card}
      />
    </View>
    <View style={topMainStyles.bottomContainer}>
      {props.skipText && <Text style={[topMainStyles.h2, styles.skip]}>{props.skipText}</Text>}
      <SkipButton
        size="small"
        onClick={props.onSkip}
        containerStyle={topMainStyles.skipButtonContainer}
      />
      {props.progress}
    </View>
  </OnboardingContainer>
);

const styles = StyleSheet.create({
  // Under what the pictures show.
  low: { justifyContent: 'flex-end', paddingBottom: mixin.zoom(28) },
  card: {
    minWidth: mixin.zoom(213),
    minHeight: mixin.zoom(200),
    backgroundColor: '#ffffff',
    boxShadow: '0 10px 34px rgba(32, 35, 44, 0.12)',
  },
  skip: { marginHorizontal: mixin.zoom(24) },
});
