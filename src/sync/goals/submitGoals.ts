import dayjs from 'dayjs';
import { ACTTYPE_OBJ_SINGLE, type GoalKey } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY, DATE_FORMAT_STDSSSZ } from '@/app/config/dateFormats';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { isLacking } from '@/app/store/lacks';
import { stateStore } from '@/app/store/stateStore';
import type { StoreOperation } from '@/app/store/types/RootState';
import { accountId } from '../accountId';
import { URL_PUT_GOALS } from '../constants/trackingPaths';
import { convertAllUnit, convertUnit, goalKeys, localGoal } from './goalUnits';

/** Under this the phone keeps the last goal that the service took, and the goals of each day. */
export const goalsKey = (key: string) => `GOALS_${key}` as const;

/** Notes the goal that the service has, in its unit: it isn't told that again. */
export function noteSent(appId: string, key: string, valueInt: number, date = Date.now()): void {
  GlobalStatusCacheORM.GSCUpdate({ appId, key: goalsKey(key), valueInt, date });
}

/**
 * The service has it: only what became the goal since has yet to be told. While the account's goals are on their way, they
 * may be those of before.
 */
const dropTold =
  (appId: string, key: GoalKey, value: number): StoreOperation =>
  (dispatch, getState) => {
    const { account_id, lacks, goals = {} } = getState().account;
    const { [key]: chosen, ...others } = goals;
    if (account_id !== appId || lacks.includes('goals') || !chosen) return;
    if (Math.trunc(convertUnit(localGoal(key), key)) === value)
      dispatch(AppActions.account({ goals: others }));
  };

async function submit(key: GoalKey, goal: number, force: boolean): Promise<void> {
  const value = Math.trunc(goal);
  const type = ACTTYPE_OBJ_SINGLE(key);
  if (!value || !type) return;
  const appId = accountId();
  const status = goalsKey(type.KEY);
  const sent = GlobalStatusCacheORM.GSCFindMore(appId, [status]).first;
  if (!force && sent?.valueInt === value) return;

  const now = dayjs();
  const { code } = await request.put(URL_PUT_GOALS(appId, type.KEY, now.format(DATE_FORMAT_DAY)), {
    needToken: appId,
    body: { unit: type.UNIT, value, datetime: now.format(DATE_FORMAT_STDSSSZ) },
  });
  if (code !== 204) return;
  noteSent(appId, type.KEY, value, now.valueOf());
  stateStore.dispatch(dropTold(appId, key, value));
}

/** Makes it the goal from today on, in the service's unit. What the service doesn't take now goes with the next sync. */
export const submitGoals = (key: GoalKey, goal: number, force = false): Promise<void> =>
  submit(key, goal, force).catch(() => {});

/** Sends the goals that changed since they were last sent, or all of them. Start values are nobody's goals. */
export async function syncAllGoals(force = false): Promise<void> {
  if (isLacking('goals')) return;
  const goals = Object.entries(convertAllUnit()) as [GoalKey, number][];
  await Promise.all(
    goals.filter(([, goal]) => goal > 0).map(([key, goal]) => submitGoals(key, goal, force)),
  );
}

export const syncSingleGoal = (key: GoalKey, force = false): Promise<void> =>
  submitGoals(key, convertUnit(localGoal(key), key), force);

/** Sends what was set and the service has yet to be told. */
export async function syncChosenGoals(): Promise<void> {
  const { goals = {} } = stateStore.getState().account;
  const untold = goalKeys.filter((key) => key in goals);
  await Promise.all(untold.map((key) => syncSingleGoal(key, true)));
}
