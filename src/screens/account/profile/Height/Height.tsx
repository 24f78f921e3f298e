import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IOT_DEVICES } from '@/app/config/categories';
import { ImperialRange, MetricRange } from '@/app/config/heights';
import { METRIC } from '@/app/config/measurement';
import { profileBackgrounds } from '@/app/config/pictures';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { SkipButton } from '@/ui';
import { enterMeasures } from '@/services/account/profile/enterMeasures';
import { ownStyles } from '../../onboardingStyles';
import { SignUpProgress } from '../SignUpProgress';
import { StagePage } from '../../StagePage';
import { systemItems } from '../../wheels/systemItems';
import { UnitWheels } from '../../wheels/UnitWheels';
import { useEditing } from '../../wheels/useEditing';
import { heightInSystem } from './heightInSystem';

export function Height() {
  const dispatch = useDispatch<AppDispatch>();
  const { isEditing, goOn } = useEditing();
  const isForScale = useSelector((state: RootState) => state.local.deviceCategory === IOT_DEVICES);
  const profile = useSelector((state: RootState) => state.cache.profile);
  const [{ height, unit }, choose] = useState({ height: profile.height, unit: profile.heightUnit });
  const canSkip = !profile.isThirdParty && !isEditing && !isForScale;
  return (
    <StagePage
      icon="ruler"
      labels={[i18n.t('selectHeight')]}
      theme="black"
      image={profileBackgrounds[isForScale ? 'scale' : 'watch'].height}
      isLow={isForScale}
      aside={
        canSkip && (
          <SkipButton
            size="small"
            containerStyle={ownStyles.skipButtonContainer}
            onClick={() => dispatch(navigateAction('Logon'))}
          />
        )
      }
      progress={!isEditing && <SignUpProgress at="Height" />}
      onOK={() => {
        dispatch(enterMeasures(unit, { height }));
        goOn('Weight');
      }}
    >
      <UnitWheels
        label={i18n.t('selectHeight')}
        values={unit === METRIC ? MetricRange : ImperialRange}
        value={height}
        units={systemItems('enumerable.units.length')}
        unit={unit}
        onChange={(next, system) =>
          choose({ height: system === unit ? next : heightInSystem(system, height), unit: system })
        }
      />
    </StagePage>
  );
}
