import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { healthPictures } from '@/app/config/pictures/settings';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { isAppInstalled } from '@/platform/otherApps';
import { storeTarvelGoogleFitStatus } from '@/scale/services/state/writers';
import { useBackKey } from '@/screens/shared/useBackKey';
import { useClose } from '@/screens/shared/useClose';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { linkScaleToGoogleFit } from '@/sync/healthPlatforms/links';
import { Toast } from '@/ui';
import { HealthTypeRow } from '../pieces';
import { ExportPage } from './ExportPage';

const GOOGLE_FIT = 'com.google.android.apps.fitness';

const rows = [
  { kind: 'weight', title: 'settingsLabel.weight', icon: 0 },
  { kind: 'heartRate', title: 'HeartRate', icon: 8 },
] as const;

/** Whoever has not agreed at the first offer has declined. */
const endFirstUse: StoreOperation = (dispatch, getState) => {
  if (getState().iot.tarvel.googleFitStatus.isFirstUse)
    dispatch(storeTarvelGoogleFitStatus({ weight: 0, heartRate: 0, isFirstUse: false }));
};

export function SyncToGoogleFit() {
  const dispatch = useDispatch<AppDispatch>();
  const close = useClose();
  const oneAtATime = useOneAtATime('service');
  const [ticks, setTicks] = useState(
    useSelector(({ iot }: RootState) => iot.tarvel.googleFitStatus),
  );

  function onGoBack() {
    dispatch(endFirstUse);
    close();
  }
  useBackKey(onGoBack);

  const onOK = () =>
    oneAtATime(async () => {
      if (!(await isAppInstalled(GOOGLE_FIT))) {
        Toast.show(i18n.t('installGoogleFitHint'));
      } else if (await linkScaleToGoogleFit()) {
        dispatch(storeTarvelGoogleFitStatus({ ...ticks, isFirstUse: false }));
        Toast.show(i18n.t('successful'));
      } else {
        Toast.show(i18n.t('failed'));
      }
      onGoBack();
    });

  return (
    <ExportPage
      module="HealthProviderModule"
      logo={healthPictures.googleFit}
      text={i18n.t('syncToGoogleFitDetails')}
      onBack={onGoBack}
      onOK={onOK}
    >
      {rows.map(({ kind, title, icon }) => (
        <HealthTypeRow
          key={kind}
          icon={icon}
          title={i18n.t(title)}
          checked={ticks[kind] === 1}
          onPress={() => setTicks((all) => ({ ...all, [kind]: all[kind] === 1 ? 0 : 1 }))}
        />
      ))}
    </ExportPage>
  );
}
