import { AppActions } from '@/app/store/actions/AppActions';
import { isLacking } from '@/app/store/lacks';
import { stateStore } from '@/app/store/stateStore';
import type { Goals } from '@/app/store/types/local';
import type { RangeConfig } from '../../capabilities/DeviceSpecify';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { quietly } from '../../quietly';
import { SharedValue } from '../../sharedValue';
import { TargetEvent, TargetProtocol } from './TargetProtocol';

const PROTOCOL = 'ITargetProtocol';

type GivenGoals = Partial<Record<keyof Goals, string | number>>;

/** The app keeps its goals as texts, as they are typed and picked. Those that aren't given stay. */
export function setGoalsAction(goals: GivenGoals) {
  const texts = Object.entries(goals).map(([goal, value]) => [goal, String(value)]);
  return AppActions.goals(Object.fromEntries(texts) as Partial<Goals>);
}

export const resetGoalsAction = AppActions.resetGoals;

const store = (goals: GivenGoals) => stateStore.dispatch(setGoalsAction(goals));
const stored = () => stateStore.getState().local.goals;
const shared = new SharedValue(stored);

/** The watch takes whole kilometres and minutes: fractions are cut off. */
const send = quietly(async () => {
  const goals = stored();
  const { step, calorie, distance, duration, sleep } = goals;
  const whole = (goal: string) => parseInt(goal, 10);
  await TargetProtocol.setTarget({
    step: whole(step),
    calorie: whole(calorie),
    distance: whole(distance) * 1000,
    duration: whole(duration) * 60,
    sleep: whole(sleep),
  });
  shared.note(goals);
});

export const getTarget = canActive(
  quietly(async () => {
    const target = await shared.ask(() => TargetProtocol.getTarget());
    if (!target) return;
    const { step, calorie, distance, duration, sleep } = target;
    store({ step, calorie, distance: distance / 1000, duration: duration / 60, sleep });
    shared.note();
  }),
  PROTOCOL,
  true,
);

/** The app keeps the new goals, whatever the watch makes of them. */
export const updateTarget = canActive(
  async (goals: GivenGoals) => {
    store(goals);
    await send();
  },
  PROTOCOL,
  true,
);

/** Start values are nobody's goals: the watch keeps its own until the person's are known. */
export const syncTarget = canActive(
  async () => void (isLacking('goals') || (await send())),
  PROTOCOL,
);

export const getSupportedTarget = canActive(
  quietly(async () => {
    const supported = await TargetProtocol.getSupportedTarget();
    stateStore.dispatch(AppActions.supportedTarget(supported));
  }),
  PROTOCOL,
  true,
);

/** Follows the goals that are changed on the watch. */
export const targetMonitor = canActive(() => {
  const listener = TargetEvent.addListener(({ distance, duration, ...others }) => {
    store({
      ...others,
      distance: Math.round(distance / 1000),
      duration: Math.round(duration / 60),
    });
    shared.note();
  });
  addBleListeners(BLE_LISTENER.TARGET, listener);
}, PROTOCOL);

/** Nothing for a model that has no such goal. */
const rangeOf = (ask: () => RangeConfig) =>
  canActive((): RangeConfig | undefined => {
    try {
      return ask();
    } catch {
      return undefined;
    }
  }, PROTOCOL);

export const getTargetStepRange = rangeOf(() => TargetProtocol.getTargetStepRange());
export const getTargetDistanceRange = rangeOf(() => TargetProtocol.getTargetDistanceRange());
export const getTargetDurationRange = rangeOf(() => TargetProtocol.getTargetDurationRange());
