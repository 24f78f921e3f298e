/*
 * Shows a row for each goal that the watch supports and sends a new value to the watch. Opening
 * the page asks for the goals, the supported kinds and the unit, while the rows draw from the
 * store. Once a value is confirmed, change sends it to the watch and then has syncSingleGoal pass
 * the goal on.
 */
import { useEffect, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { GoalKey } from '@/app/config/activityTypes';
import { TargetType } from '@/app/config/TargetType';
import type { RootState } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { unitGet } from '@/device/protocols/unit/actions';
import { i18n } from '@/i18n/i18n';
import {
  ActiveTimePicker,
  CaloriesPicker,
  DistancePicker,
  FormPage,
  PopupFormItem,
  SleepPicker,
  StepsPicker,
  type EditorProps,
} from '@/screens/shared/form';
import type { SettingsLabel } from '@/screens/shared/form/PopupFormItem';
import { syncSingleGoal } from '@/sync/goals/submitGoals';
import { lists, sideTab } from './sideTab';

type GoalPicker = ComponentType<EditorProps<number | string, number>>;

/**
 * The order of the keys is the order of the rows. The first item is looked up in supportedTarget,
 * the second labels the row, and the third is its editor.
 */
const rows: Record<GoalKey, [TargetType, SettingsLabel, GoalPicker]> = {
  step: [TargetType.STEP, 'steps', StepsPicker],
  distance: [TargetType.DISTANCE, 'distance', DistancePicker],
  calorie: [TargetType.CALORIE, 'calories', CaloriesPicker],
  duration: [TargetType.DURATION, 'activeTime', ActiveTimePicker],
  sleep: [TargetType.SLEEP, 'sleep', SleepPicker],
};

/** The service hears of it too, so that the dashboards measure against what the watch does. */
async function change(goal: GoalKey, value: number): Promise<void> {
  // A distance loses its fraction, 5.7 going out as 5. If this call rejects, the next line doesn't
  // run, so the service isn't told of a goal that the watch didn't take.
  await ble.setTargetConfig({ [goal]: goal === 'distance' ? Math.trunc(value) : value });
  await syncSingleGoal(goal, true);
}

function Goals() {
  const goals = useSelector(({ local }: RootState) => local.goals);
  const unit = useSelector(({ local }: RootState) => local.unit);
  const supported = useSelector(({ cache }: RootState) => cache.supportedTarget);
  useEffect(() => {
    // The loading lasts as long as unitGet alone; the other two are started and not waited for.
    whileLoading(() => {
      void ble.getTarget();
      void ble.getSupportedTarget();
      return unitGet();
    }).catch(noop);
  }, []);

  // Only for showing, as the editors get the bare value from goals. Sleep is divided by 3600 and
  // rounded to whole hours, so 27000 (7.5) shows as 8 h.
  const shown: Record<GoalKey, string> = {
    step: goals.step,
    distance: `${goals.distance} ${i18n.t('enumerable.units.distance')[unit].toLowerCase()}`,
    calorie: `${goals.calorie} ${i18n.t('kcal')}`,
    duration: `${goals.duration} ${i18n.t('min')}`,
    sleep: `${Math.round(Number(goals.sleep) / 3600)} ${i18n.t('h')}`,
  };
  return (
    <FormPage>
      {(Object.keys(rows) as GoalKey[]).map((goal) => {
        const [kind, label, picker] = rows[goal];
        return (
          supported.includes(kind) && (
            <PopupFormItem
              key={goal}
              label={label}
              value={goals[goal]}
              displayValue={shown[goal]}
              component={picker}
              onConfirm={(value) => void change(goal, value).catch(noop)}
            />
          )
        );
      })}
    </FormPage>
  );
}

export const SettingGoals = sideTab(Goals, () => ({
  tabBarIconName: 'goal',
  tabBarColor: '#EAD46E',
  tabBarLabel: i18n.t('GOALS'),
  filterCondition: lists('ITargetProtocol'),
}));
