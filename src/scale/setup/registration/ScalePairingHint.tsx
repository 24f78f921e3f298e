/*
 * Tells the person how to place the scale, while the link is started in the background. Confirming
 * passes the scale's settings to the link through `prepareLink`, and the permissions step opens
 * once that has succeeded.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { requireModule } from '@/app/calls/missingModules';
import { AppConstants } from '@/app/config/AppConstants';
import { SmartHomeDeviceType } from '@/app/config/scaleLink';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { SmartHome } from '@/scale/services/link/SmartHome';
import { useGoOn } from '@/screens/shared/useGoOn';
import { Toast } from '@/ui';
import { BackAndOn } from '../SetupPage';
import { prepareLink } from './prepareLink';
import { StepPage } from './StepPage';

const SCAN_SECONDS = 30;

export function ScalePairingHintPage() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();

  // Runs once per visit. Either call may fail without a message, and the page stays usable.
  useEffect(() => {
    SmartHome.setScanTimeout(SCAN_SECONDS).catch(() => {});
    SmartHome.init(SmartHomeDeviceType.Tarvel).catch(() => {});
  }, []);

  // An answer of false needs no toast here, because `prepareLink` has shown its own; a rejection
  // has not been reported yet, so it gets one.
  const confirm = () =>
    requireModule('SmartHomeModule') &&
    void dispatch(prepareLink).then(
      (hasAll) => hasAll && goOn('ScalePermissions'),
      () => Toast.show(i18n.t('Failed')),
    );

  return (
    <StepPage
      text={i18n.t('placeDeviceHint')}
      picture={AppConstants.tarvelWifiSetupImage}
      buttons={<BackAndOn onOK={confirm} />}
    />
  );
}
