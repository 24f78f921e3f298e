import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IOT_DEVICES } from '@/app/config/categories';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { OnboardingContainer } from '@/screens/account/OnboardingContainer';
import { OnboardingHeader } from '@/screens/account/OnboardingHeader';
import { stage3Styles } from '@/screens/account/onboardingStyles';
import { mixin } from '@/ui';
import { ScaleSignUpProgress } from '../ScaleSignUpProgress';
import { Line } from '../SetupPage';

/** A page of the sign-up that asks about the weight goal. */
export function GoalPage({ children, button }: { children: ReactNode; button: ReactNode }) {
  const isForScale = useSelector(({ local }: RootState) => local.deviceCategory === IOT_DEVICES);
  return (
    <OnboardingContainer>
      <OnboardingHeader
        icon="goals"
        labels={[i18n.t('selectYourGoal')]}
        style={stage3Styles.topContainer}
      />
      <Line style={styles.hint}>{i18n.t('scaleSelectGoalPageHint')}</Line>
      <View style={[stage3Styles.contentContainer, styles.content]}>{children}</View>
      <View style={stage3Styles.bottomContainer}>
        <View style={stage3Styles.navigationButtonWrap}>{button}</View>
        {isForScale && <ScaleSignUpProgress />}
      </View>
    </OnboardingContainer>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  hint: { marginVertical: zoom(14), marginHorizontal: zoom(28) },
  content: { gap: zoom(18) },
});
