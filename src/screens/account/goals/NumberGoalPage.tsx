import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Route } from '@/app/navigation/routes';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { chooseGoals } from '@/device/protocols/goals/actions';
import { UnitWheels, type WheelItem } from '../wheels/UnitWheels';
import { useEditing } from '../wheels/useEditing';
import { GoalPage } from './GoalPage';

type GoalPageProps = Omit<Parameters<typeof GoalPage>[0], 'children' | 'onOK'>;

interface NumberGoalPageProps extends GoalPageProps {
  field: 'step' | 'duration' | 'calorie';
  values: readonly WheelItem<number>[];
  unit: string;
  unitSize: number;
  next: Route;
}

/** A page for a goal that has one unit only. */
export function NumberGoalPage(props: NumberGoalPageProps) {
  const { field, values, unit, unitSize, next, ...page } = props;
  const dispatch = useDispatch<AppDispatch>();
  const { goOn } = useEditing();
  const [value, setValue] = useState(
    Number(useSelector((state: RootState) => state.local.goals[field])),
  );
  return (
    <GoalPage
      {...page}
      onOK={() => {
        dispatch(chooseGoals({ [field]: String(value) }));
        goOn(next);
      }}
    >
      <UnitWheels
        label={page.name}
        values={values}
        value={value}
        units={[{ value: unit, label: unit }]}
        unit={unit}
        unitSize={unitSize}
        onChange={setValue}
      />
    </GoalPage>
  );
}
