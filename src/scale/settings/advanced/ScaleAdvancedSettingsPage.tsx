/*
 * Shows the scale's advanced settings: units, links to weigh-ins and health sync, notification
 * switches and the confirmation sound. What it shows comes from the store, and effects refresh
 * that from the service. Choices are dispatched as actions, and the rows change when the store
 * does. Parts depend on the person and the scale: the weight unit needs an admin, the
 * notifications a scale, and the sound both an admin and recent enough firmware.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { METRIC } from '@/app/config/measurement';
import { getNotificationSwitch, type NotificationSwitch } from '@/app/push/notificationSwitches';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import type { ScaleWeightUnit, TarvelState } from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { readAboutScale } from '@/scale/services/state/currentScale';
import {
  getTarvelSoundStatusAction,
  saveTarvelSoundStatusAction,
} from '@/scale/services/state/settings';
import { topicMap } from '@/scale/services/topicMap';
import { sideTab } from '@/screens/settings/sideTab';
import { FormPage, LinkRow, PopupFormItem, SwitchContent } from '@/screens/shared/form';
import { useGoOn } from '@/screens/shared/useGoOn';
import { updateBodyCompostionUnit } from '@/services/account/profile/units';
import { mixin } from '@/ui';
import { changeWeightUnit } from './changeWeightUnit';
import { toggleNotification } from './toggleNotification';
import { MenuOptionPicker } from './MenuOptionPicker';

/**
 * Inclusive: version 18 hides the switch and 19 shows it.
 */
const FIRST_FIRMWARE_WITH_SOUND = 19;

/**
 * The labels are taken by position from the translated list smartNotificationsTopic, so the keys
 * of topicMap must keep the order of that list. A key beyond its end gets an empty label.
 */
const switches = Object.keys(topicMap) as NotificationSwitch[];

function AdvancedSettings() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const accountId = useSelector(({ account }: RootState) => account.account_id);
  // This is the app's own unit, not one read from the scale. It changes after the service has
  // taken the new unit, so a refused choice leaves the old value in the row.
  const unit = useSelector(({ local }: RootState) => local.unit);
  const { deviceInfo, userInfo, bodyCompositionUnit, smartNotificationStatus } = useSelector(
    ({ iot }: RootState) => iot.tarvel,
  );
  // Until an answer about the sound is stored, the switch shows off.
  const { macAddress: mac, firmwareInformation, soundStatus = false } = deviceInfo;
  // Missing firmware information counts as version 0, so the switch stays hidden until the version
  // is known.
  const hasSound =
    !!userInfo.isAdmin && (firmwareInformation?.version ?? 0) >= FIRST_FIRMWARE_WITH_SOUND;

  // Runs at each focus, so changes made on a page opened over this one show on return. Without
  // useCallback the effect would be new at every render and ask again each time. A failed read is
  // swallowed, and the stored values stay on screen.
  useFocusEffect(useCallback(() => void dispatch(readAboutScale()).catch(noop), [dispatch]));
  useEffect(() => void dispatch(getNotificationSwitch()).catch(noop), [dispatch]);
  // The role and firmware may arrive only after the page has opened. Having hasSound among the
  // dependencies makes the question go out at that moment, and again when the scale or the account
  // changes.
  useEffect(() => {
    if (mac && hasSound) void dispatch(getTarvelSoundStatusAction(accountId, mac));
  }, [dispatch, accountId, mac, hasSound]);

  // One row serves both systems: its label and the page it opens must be picked by the same test.
  const isIOS = hostOS() === 'ios';
  return (
    <FormPage>
      <LinkRow label={i18n.t('ReassignWeight')} onPress={() => goOn('ScaleUnknownMeasurement')} />
      <LinkRow
        label={i18n.t('AddWeightMeasurement')}
        onPress={() => goOn('ScaleAddWeightMeasurement')}
      />
      <Text style={styles.title}>{i18n.t('ScaleUnits')}</Text>
      <View style={styles.indented}>
        {userInfo.isAdmin && (
          <PopupFormItem
            label="weight"
            value={unit === METRIC ? 'KG' : 'LB'}
            component={MenuOptionPicker<ScaleWeightUnit>}
            componentOptions={['KG', 'LB']}
            hint={i18n.t('weightHint')}
            onConfirm={(chosen) => void dispatch(changeWeightUnit(chosen)).catch(noop)}
          />
        )}
        <PopupFormItem
          label="BodyComposition"
          value={bodyCompositionUnit}
          component={MenuOptionPicker<TarvelState['bodyCompositionUnit']>}
          componentOptions={['KG/LB', '%']}
          hint={i18n.t('bodyCompositionHint')}
          onConfirm={updateBodyCompostionUnit}
        />
      </View>
      <LinkRow
        label={i18n.t(isIOS ? 'syncToAppleHealth' : 'syncToGoogleFit')}
        onPress={() => goOn(isIOS ? 'SyncToAppleHealth' : 'SyncToGoogleFit')}
      />
      {!!mac && (
        <>
          <Text style={styles.title}>{i18n.t('smartNotifications')}</Text>
          <View style={styles.indented}>
            {switches.map((key, at) => (
              <SwitchContent
                key={key}
                label={i18n.t('smartNotificationsTopic')[at] ?? ''}
                value={!!smartNotificationStatus[key]}
                onConfirm={() => void dispatch(toggleNotification(key))}
              />
            ))}
          </View>
        </>
      )}
      {hasSound && (
        <SwitchContent
          label={i18n.t('tarvelConfirmationSound')}
          value={soundStatus}
          onConfirm={(on) => mac && void dispatch(saveTarvelSoundStatusAction(accountId, mac, on))}
        />
      )}
    </FormPage>
  );
}

export const ScaleAdvancedSettingsPage = sideTab(AdvancedSettings, () => ({
  tabBarIconName: 'advanced1',
  tabBarColor: '#82a384',
  tabBarLabel: i18n.t('ADVANCED_SETTINGS'),
}));

const { zoom } = mixin;

const styles = StyleSheet.create({
  title: {
    ...mixin.mediumFont(18),
    lineHeight: zoom(22),
    marginTop: zoom(12),
    textAlign: 'left',
  },
  indented: { marginLeft: zoom(20) },
});
