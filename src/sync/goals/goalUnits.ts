import { activities, activityNames, type GoalKey } from '@/app/config/activityTypes';
import { stateStore } from '@/app/store/stateStore';

const types = activityNames.map((name) => activities[name]);
const withGoal = types.filter((type) => 'perGoalUnit' in type);

export const goalKeys: readonly GoalKey[] = withGoal.map(({ KEY }) => KEY);

/** How much of what the service counts is one of what the goal is set in. */
function factor(key: string): number {
  const { perGoalUnit = 1 } = withGoal.find(({ KEY }) => KEY === key) ?? {};
  return typeof perGoalUnit === 'number'
    ? perGoalUnit
    : perGoalUnit[stateStore.getState().local.unit];
}

/** Of a goal as it is set, for the service. */
export const convertUnit = (value: number, key: string): number => value * factor(key);

/** Of the service's goals, for display: sleep, which is set in seconds, is shown in hours. */
export function reverseUnit(value: number, key: string): number {
  const unit = key === 'sleep' ? 3600 : factor(key);
  return unit === 1 ? value : Math.floor(value / unit);
}

/** Of the service's goals, as they are set. */
export const asSet = (value: number, key: GoalKey): number => Math.round(value / factor(key));

/** The goals of the phone's user as they are set. */
export const localGoal = (key: GoalKey): number => Number(stateStore.getState().local.goals[key]);

export const convertAllUnit = (): Record<GoalKey, number> =>
  Object.fromEntries(goalKeys.map((key) => [key, convertUnit(localGoal(key), key)])) as Record<
    GoalKey,
    number
  >;
