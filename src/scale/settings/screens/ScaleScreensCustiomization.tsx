import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { BackAndOn, Line, SetupPage } from '@/scale/setup/SetupPage';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { HealthTypeRow } from '../pieces';
import {
  cachedStates,
  features,
  fetchScaleSettingsFromServer,
  syncScaleSettingsToServer,
} from './scaleScreens';

/** The master chooses what the scale shows after the weight. */
export function ScaleScreensCustiomization() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const oneAtATime = useOneAtATime('service');
  const [states, setStates] = useState(cachedStates);
  useEffect(
    () => void dispatch(fetchScaleSettingsFromServer()).then((read) => read && setStates(read)),
    [dispatch],
  );

  const onUpdateScaleSettings = () =>
    oneAtATime(async () => {
      const success = (await dispatch(syncScaleSettingsToServer(states))) === true;
      if (!success) setStates(cachedStates());
      const smallTitle = i18n.t(success ? 'successful' : 'Failed');
      goOn('ScaleDeviceManagementResult', {
        title: i18n.t('SCREENS_SELECTION'),
        smallTitle,
        success,
      });
    });

  return (
    <SetupPage
      title={i18n.t('CUSTOMIZE_SCALE')}
      buttons={<BackAndOn onOK={onUpdateScaleSettings} />}
    >
      <Line>{i18n.t('WhichScreenOnScale')}</Line>
      <View>
        {features.map(({ name, title, key }, position) => (
          <HealthTypeRow
            key={name}
            icon={position}
            title={i18n.t(title)}
            checked={states[name] === 1}
            onPress={
              key && (() => setStates((all) => ({ ...all, [name]: all[name] === 0 ? 1 : 0 })))
            }
          />
        ))}
      </View>
    </SetupPage>
  );
}
