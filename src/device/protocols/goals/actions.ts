import type { GoalKey } from '@/app/config/activityTypes';
import { AppActions } from '@/app/store/actions/AppActions';
import { isLacking } from '@/app/store/lacks';
import { stateStore } from '@/app/store/stateStore';
import type { Goals } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { RangeConfig } from '../../capabilities/DeviceSpecify';
import { canActive } from '../../canActive';
import type { Target } from '../../contract/device';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { needs } from '../../needs';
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

/** Sets them for the person, whose word counts until the service has it, also when the account's goals arrive after it. */
export const chooseGoals =
  (goals: GivenGoals): StoreOperation =>
  (dispatch, getState) => {
    const { payload } = dispatch(setGoalsAction(goals));
    dispatch(AppActions.account({ goals: { ...getState().account.goals, ...payload } }));
  };

export const resetGoalsAction = AppActions.resetGoals;

const store = (goals: GivenGoals) => stateStore.dispatch(setGoalsAction(goals));
const stored = () => stateStore.getState().local.goals;
const shared = new SharedValue(stored);

/** What the watch had last. */
let onWatch: GivenGoals = {};

/** The watch's goals in kilometres and minutes, as they are set. */
const asSet = (
  { distance, duration, ...others }: Target,
  round = (value: number) => value,
): Record<GoalKey, number> => ({
  ...others,
  distance: round(distance / 1000),
  duration: round(duration / 60),
});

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
  } satisfies Record<GoalKey, number>);
  shared.note(goals);
});

export const getTarget = canActive(
  quietly(async () => {
    const target = await shared.ask(() => TargetProtocol.getTarget());
    if (!target) return;
    store(asSet(target));
    shared.note();
  }),
  PROTOCOL,
  true,
);

/** The app keeps the new goals, whatever the watch makes of them. */
export const updateTarget = canActive(
  async (goals: GivenGoals) => {
    stateStore.dispatch(chooseGoals(goals));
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

/** Follows the goals that are changed on the watch, which tells all of them then. */
export const targetMonitor = canActive(() => {
  // Until the account's goals are known, the watch has others, and of those only the changed one is the person's word.
  const read = quietly(
    async () => void (onWatch = asSet(await TargetProtocol.getTarget(), Math.round)),
  );
  onWatch = stored();
  if (isLacking('goals')) void read();

  const listener = TargetEvent.addListener((target) => {
    const goals = asSet(target, Math.round);
    const before = isLacking('goals') ? onWatch : stored();
    const changed = Object.entries(goals).filter(
      ([goal, value]) => String(before[goal as keyof Goals]) !== String(value),
    );
    onWatch = goals;
    stateStore.dispatch(chooseGoals(Object.fromEntries(changed)));
    shared.note();
    void needs.syncAllGoals();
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
