import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IOT_DEVICES } from '@/app/config/categories';
import { METRIC } from '@/app/config/measurement';
import { profileBackgrounds } from '@/app/config/pictures';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { i18n } from '@/i18n/i18n';
import { enterMeasures } from '@/services/account/profile/enterMeasures';
import { SignUpProgress } from '../SignUpProgress';
import { StagePage } from '../../StagePage';
import { systemItems } from '../../wheels/systemItems';
import { UnitWheels } from '../../wheels/UnitWheels';
import { useEditing } from '../../wheels/useEditing';
import { wheelNumbers } from '../../wheels/wheelNumbers';

const kilograms = wheelNumbers(20, 200);
const pounds = wheelNumbers(44, 440);

export function Weight() {
  const dispatch = useDispatch<AppDispatch>();
  const { isEditing, goOn } = useEditing();
  const isForScale = useSelector((state: RootState) => state.local.deviceCategory === IOT_DEVICES);
  const profile = useSelector((state: RootState) => state.cache.profile);
  const [{ weight, unit }, choose] = useState({ weight: profile.weight, unit: profile.weightUnit });
  return (
    <StagePage
      icon="weight2"
      labels={[i18n.t('selectWeight')]}
      theme="white"
      image={profileBackgrounds[isForScale ? 'scale' : 'watch'].weight}
      isLow={isForScale}
      progress={!isEditing && <SignUpProgress at="Weight" white />}
      onOK={() => {
        dispatch(enterMeasures(unit, { weight }));
        goOn('Birth');
      }}
    >
      <UnitWheels
        white
        label={i18n.t('selectWeight')}
        values={unit === METRIC ? kilograms : pounds}
        value={weight}
        units={systemItems('enumerable.units.quality')}
        unit={unit}
        onChange={(next, system) =>
          choose({
            weight: convertValueByUnit({
              value: system === unit ? next : weight,
              type: UNIT_TYPE.QUALITY,
              preunit: unit,
              unit: system,
              needFloat: false,
            }),
            unit: system,
          })
        }
      />
    </StagePage>
  );
}
