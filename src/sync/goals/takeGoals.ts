import dayjs from 'dayjs';
import { DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { verdictOfAll, type Verdict } from '@/app/net/verdict';
import { inSession } from '@/app/store/inSession';
import { madeGood } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import { setGoalsAction, syncTarget } from '@/device/protocols/goals/actions';
import { accountId } from '../accountId';
import { goalsOfMonth } from './extractGoals';
import { asSet, convertUnit, goalKeys } from './goalUnits';
import { noteSent } from './submitGoals';

/**
 * Makes the latest goals that the service has of the person this phone's, and those of the watch. What it has yet to be
 * told counts instead. Distances are set in the profile's unit, which has to be known.
 */
export const takeGoals = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { lacks, entered } = getState().account;
    if (lacks.includes('settings') || (lacks.includes('profile') && !entered)) return undefined;
    const appId = accountId();
    const month = dayjs().format(DATE_FORMAT_MONTH);
    const months = await Promise.all(goalKeys.map((key) => goalsOfMonth(appId, key, month)));
    const untold = months.filter((goals) => typeof goals === 'string');
    if (untold.length > 0) return verdictOfAll(untold);

    const { goals: chosen = {} } = getState().account;
    goalKeys.forEach((key, place) => {
      const goals = months[place];
      const latest = Array.isArray(goals) && goals.findLast(({ value }) => value)?.value;
      if (!latest || key in chosen) return;
      const goal = asSet(latest, key);
      dispatch(setGoalsAction({ [key]: goal }));
      noteSent(appId, key, convertUnit(goal, key));
    });
    dispatch(setGoalsAction(chosen));
    dispatch(madeGood('goals'));
    await syncTarget();
    return 'done';
  });
