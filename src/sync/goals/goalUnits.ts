import { METRIC } from '@/app/config/measurement';
import { stateStore } from '@/app/store/stateStore';

export type GoalKey = 'step' | 'calorie' | 'distance' | 'duration' | 'sleep';

export const goalKeys: readonly GoalKey[] = ['step', 'calorie', 'distance', 'duration', 'sleep'];

const metres = () => (stateStore.getState().local.unit === METRIC ? 1000 : 1609);

/** How much of what the service counts is one of what the goals are set in. */
const factors: Record<string, () => number> = {
  calorie: () => 1000,
  duration: () => 60,
  distance: metres,
};

/** Of a goal as it is set, for the service. */
export const convertUnit = (value: number, key: string): number => value * (factors[key]?.() ?? 1);

/** Of the service's goals, for display: sleep, which is set in seconds, is shown in hours. */
export function reverseUnit(value: number, key: string): number {
  if (key === 'sleep') return Math.floor(value / 3600);
  return factors[key] ? Math.floor(value / factors[key]()) : value;
}

/** Of the service's goals, as they are set. */
export const asSet = (value: number, key: GoalKey): number =>
  Math.round(value / (factors[key]?.() ?? 1));

/** The goals of the phone's user as they are set. */
export const localGoal = (key: GoalKey): number => Number(stateStore.getState().local.goals[key]);

export const convertAllUnit = (): Record<GoalKey, number> =>
  Object.fromEntries(goalKeys.map((key) => [key, convertUnit(localGoal(key), key)])) as Record<
    GoalKey,
    number
  >;
