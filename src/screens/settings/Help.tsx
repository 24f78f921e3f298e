import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import { IOT_DEVICES } from '@/app/config/categories';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { isVirellPlus } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { buildSettings } from '@/platform/buildSettings';
import { FormPage, LinkRow } from '@/screens/shared/form';
import { closeAccountAction } from '@/services/account/closeAccountAction';
import { mixin } from '@/ui';
import { guideLink, termsLink, type InUse } from './help/links';
import { appVersionLine, readDeviceVersions, type DeviceVersions } from './help/versions';
import { sideTab } from './sideTab';

const { zoom } = mixin;

/**
 * Makes a new object each time, so HelpPage compares the fields with shallowEqual to avoid
 * rendering on unrelated store changes.
 */
const selectInUse = ({ local, iot }: RootState): InUse => ({
  type: local.device.type,
  deviceCategory: local.deviceCategory,
  product: iot.product,
  locale: local.profile.locale,
});

/**
 * Only opens the alert page. The account is closed when that page calls onDelete, so nothing is
 * lost by merely pressing the row.
 */
const askToDelete: StoreOperation = (dispatch) =>
  dispatch(
    navigateAction('commonAlertPage', {
      params: {
        alertTitle: i18n.t('alert_notice'),
        alertImage: 'warning',
        leftIcon: 'confirm',
        rightIcon: 'close',
        onDelete: () => dispatch(closeAccountAction()),
      },
    }),
  );

function HelpPage() {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const inUse = useSelector(selectInUse, shallowEqual);
  // The defaults cover the time before the read ends, or its failure: the firmware line then has
  // no number and the UUID line is absent.
  const [{ firmware = '', code = '', uuid }, setVersions] = useState<DeviceVersions>({});
  // Takes a single snapshot of the store, so later changes there don't refresh these versions. The
  // void matters: an effect may return only a cleanup function, not a promise.
  useEffect(() => void readDeviceVersions(store.getState().local).then(setVersions, noop), [store]);

  const versions = [appVersionLine(), `Firmware: ${firmware}`];
  if (isVirellPlus(inUse.type)) versions.push(`Device code: ${code}`);
  const lines = [
    ...(inUse.deviceCategory === IOT_DEVICES ? [] : versions),
    ...i18n.t('copyright'),
    ...(uuid ? [`UUID: ${uuid}`] : []),
  ];
  const helpCentre = `${buildSettings().supportSite}/hc/en-us`;
  return (
    <FormPage>
      <LinkRow label={i18n.t('UserGuide')} url={guideLink(inUse)} />
      <LinkRow label={i18n.t('FAQ')} url={`${helpCentre}?mobile_site=true`} />
      <LinkRow label={i18n.t('TermsOfServices')} url={termsLink()} />
      <LinkRow label={i18n.t('CustomerSupport')} url={`${helpCentre}/requests/new`} />
      <LinkRow label={i18n.t('delete_account')} onPress={() => dispatch(askToDelete)} />
      <View style={styles.lines}>
        {lines.map((line, place) => (
          <Text key={place} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
    </FormPage>
  );
}

/**
 * The options come from a function, so the label is translated when they are read and not when the
 * module loads.
 */
export const Help = sideTab(HelpPage, () => ({
  tabBarIconName: 'setting_help',
  tabBarIconSize: zoom(20),
  tabBarColor: '#3f1b7f',
  tabBarLabel: i18n.t('HELP'),
}));

const styles = StyleSheet.create({
  lines: { marginTop: zoom(24) },
  line: { ...mixin.regularFont(12, '#6f7680'), lineHeight: zoom(18) },
});
