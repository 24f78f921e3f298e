/*
 * Lets someone choose a daily distance together with its unit. The choice is a draft in local
 * state, and each change replaces number and unit as one. Only OK dispatches it, the number to the
 * goals and the unit to enterMeasures, and then goes on to Active; going back drops the draft.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { METRIC } from '@/app/config/measurement';
import { goalBackgrounds } from '@/app/config/pictures';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { chooseGoals } from '@/device/protocols/goals/actions';
import { i18n } from '@/i18n/i18n';
import { enterMeasures } from '@/services/account/profile/enterMeasures';
import { GoalPage } from '../GoalPage';
import { systemItems } from '../../wheels/systemItems';
import { UnitWheels } from '../../wheels/UnitWheels';
import { useEditing } from '../../wheels/useEditing';
import { wheelNumbers } from '../../wheels/wheelNumbers';

/**
 * The unit of the draft, not the stored one, picks between these two ranges.
 */
const kilometres = wheelNumbers(1, 100);
const miles = wheelNumbers(1, 299);

/** The unit of the distance decides for height and weight too. */
export function Distance() {
  const dispatch = useDispatch<AppDispatch>();
  const { goOn } = useEditing();
  const stored = useSelector((state: RootState) => state.local.goals.distance);
  const system = useSelector((state: RootState) => state.cache.unit);
  // The goal is stored as text while the wheel works with numbers, hence Number here and String on
  // OK. The store gives only the starting values: later changes there don't reach the draft.
  const [{ distance, unit }, choose] = useState({ distance: Number(stored), unit: system });
  const name = i18n.t('distance');
  return (
    <GoalPage
      image={goalBackgrounds.distance}
      icon="location"
      name={name}
      progress={17}
      onOK={() => {
        dispatch(chooseGoals({ distance: String(distance) }));
        dispatch(enterMeasures(unit));
        goOn('Active');
      }}
    >
      <UnitWheels
        label={name}
        values={unit === METRIC ? kilometres : miles}
        value={distance}
        units={systemItems('enumerable.units.distance')}
        unit={unit}
        unitSize={20}
        onChange={(next, chosen) => choose({ distance: next, unit: chosen })}
      />
    </GoalPage>
  );
}
