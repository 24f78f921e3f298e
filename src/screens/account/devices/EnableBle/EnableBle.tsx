/*
 * Shows a picture of switching Bluetooth on, chosen by the host's operating system, and leads on
 * to DeviceTypes. The params it was opened with go on to that page, so whoever opens this one
 * already decides how the next is set up. Back leaves through the navigator, while next is an
 * action dispatched to the store. The bar stands at 23 of 25 steps: four full stages, and the
 * fifth at level 3.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { deviceStepPictures } from '@/app/config/pictures';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { useParams } from '@/screens/shared/useParams';
import { mixin, NavigationButtons } from '@/ui';
import { OnboardingContainer } from '../../OnboardingContainer';
import { OnboardingHeader } from '../../OnboardingHeader';
import { stage3Styles } from '../../onboardingStyles';
import { RegProgressBar } from '../../RegProgressBar';

/** Has Bluetooth switched on before a device is looked for. */
export function EnableBle() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  // Not read here, just passed on; the route config gives both pages the same param type, so the
  // two ends fit.
  const params = useParams<'EnableBle'>();
  return (
    <OnboardingContainer>
      <OnboardingHeader labels={i18n.t('enableBle')} style={stage3Styles.topContainer} />
      <View style={stage3Styles.contentContainer}>
        <Image
          source={deviceStepPictures.enableBluetooth[hostOS()]}
          contentFit="contain"
          style={styles.phone}
        />
      </View>
      <View style={stage3Styles.bottomContainer}>
        <Text style={[stage3Styles.h1, styles.search]}>{i18n.t('searchDevice')}</Text>
        <NavigationButtons
          prev
          next
          style={stage3Styles.navigationButtonWrap}
          onCancel={() => navigation.goBack()}
          onOK={() => dispatch(navigateAction('DeviceTypes', { params }))}
        />
        <RegProgressBar current={23} />
      </View>
    </OnboardingContainer>
  );
}

const { zoom } = mixin;
/**
 * The picture keeps its proportions inside this box, since contentFit is "contain".
 */
const styles = StyleSheet.create({
  phone: { width: '100%', height: zoom(270) },
  search: { marginHorizontal: zoom(24), marginBottom: zoom(24) },
});
