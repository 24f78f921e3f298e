/*
 * Shows the serial number and firmware version of the scale and the version of the app. The rows
 * come from the store, and opening the page starts a read of the firmware version. Once the store
 * has firmware information, a button appears that asks the service for the latest version and
 * shows the outcome as a card, or as a toast when the answer is of no use.
 */
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PackageManifest } from '@/app/config/PackageManifest';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { hostInfo } from '@/platform/host';
import { NONE } from '@/scale/dashboard/figures';
import { getLatestTarvelFirmware } from '@/scale/services/client';
import { bodyOf } from '@/scale/services/records';
import { aboutScale } from '@/scale/services/state/aboutScale';
import { getFirmwareVersionAction } from '@/scale/services/state/currentScale';
import { showCard } from '@/scale/setup/showCard';
import { sideTab } from '@/screens/settings/sideTab';
import { FormPage } from '@/screens/shared/form';
import { Button, mixin, themes, Toast } from '@/ui';

const { zoom } = mixin;
const COLOR = '#b83658';

const showFirmwareVersion = (version: string | undefined, content: string) =>
  showCard([
    { value: `${i18n.t('FirmwareVersion')} ${version ?? NONE}`, styles: styles.version },
    { value: content, styles: styles.content },
  ]);

/** Only informs: the scale fetches its firmware itself, at a weigh-in. */
const checkFirmwareUpdate = () =>
  aboutScale(async (dispatch, { accountId, mac }, getState) => {
    // Read before the request, so the answer is compared with the version known at the press.
    const installed = getState().iot.tarvel.deviceInfo.firmwareInformation;
    const answer = await getLatestTarvelFirmware(accountId, mac);
    const latest = bodyOf(answer);
    dispatch(() => {
      // With 18 installed, a latest of 19 is offered, while 18 again counts as up to date. An
      // unknown installed version becomes Infinity, which no version exceeds, so no update is
      // offered. A 204 also means up to date; a 404 gives the first error text and other failures
      // the second.
      if (latest && latest.version > (installed?.version ?? Infinity))
        showFirmwareVersion(
          latest.qvdVersion,
          `${i18n.t('newFirmwareVersionIsAvailable')}\n\n${i18n.t('toLaunchTheUpdate')}`,
        );
      else if (latest || answer.code === 204)
        showFirmwareVersion(installed?.qvdVersion, i18n.t('yourTarvelIsUpToDate'));
      else Toast.show(i18n.t('tarvelErrMsg')[answer.code === 404 ? 0 : 1]);
    });
  });

function About() {
  const dispatch = useDispatch<AppDispatch>();
  const { serialNumber, firmwareInformation: firmware } = useSelector(
    ({ iot }: RootState) => iot.tarvel.deviceInfo,
  );
  // The void drops the promise, as an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(getFirmwareVersionAction(true)), [dispatch]);
  // An empty serial number shows as NONE too, since || replaces it as well as a missing one.
  const rows = [
    ['SerialNumber', serialNumber || NONE],
    ['FirmwareVersion', firmware ? firmware.qvdVersion : NONE],
    ['SoftwareVersion', `${PackageManifest.version}(${hostInfo().buildVersion})`],
  ] as const;
  return (
    <FormPage>
      {rows.map(([label, value]) => (
        <Text key={label} style={styles.row}>
          {i18n.t(label)}: <Text style={themes.face.Medium}>{value}</Text>
        </Text>
      ))}
      {firmware && (
        <Button
          title={i18n.t('checkForUpdates').toUpperCase()}
          style={styles.button}
          onPress={() => void dispatch(checkFirmwareUpdate())}
        />
      )}
    </FormPage>
  );
}

export const ScaleAboutUsPage = sideTab(About, () => ({
  tabBarIconName: 'setting_about',
  tabBarIconSize: zoom(20),
  tabBarColor: COLOR,
  tabBarLabel: i18n.t('ABOUT'),
}));

const styles = StyleSheet.create({
  row: { ...mixin.regularFont(15), lineHeight: zoom(20), marginBottom: 10, textAlign: 'left' },
  button: { marginTop: 10, paddingHorizontal: zoom(12), backgroundColor: COLOR },
  version: { fontSize: 20, lineHeight: 26 },
  content: { marginBottom: 10, color: '#6f7680' },
});
