import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { globalStyles, mixin, NavigationButtons, SafeAreaView } from '@/ui';

interface CalibrationParams {
  /** It ends the pairing of a watch, whose sync then begins. */
  isAfterConnecting?: boolean;
  isSetting?: boolean;
  syncCallback?: () => void;
}

/** A page with nothing but its name yet, and the way on. */
export function Calibration() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { isAfterConnecting, isSetting, syncCallback }: CalibrationParams = {
    ...useRoute().params,
  };
  const leave = () => {
    if (!isAfterConnecting) return navigation.goBack();
    syncCallback?.();
    if (!isSetting) dispatch(resetAction('Main'));
    else dispatch(navigateAction('SettingDevice', { params: { isFromSetting: true } }));
  };
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <View style={styles.middle}>
        <Text role="heading" style={mixin.lightFont(24)}>
          {i18n.t('CALIBRATION')}
        </Text>
      </View>
      <NavigationButtons confirm onOK={leave} style={styles.buttons} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { marginBottom: mixin.zoom(40) },
});
