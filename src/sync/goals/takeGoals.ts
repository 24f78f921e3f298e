import dayjs from 'dayjs';
import { DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { inSession } from '@/app/store/inSession';
import { madeGood } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import { setGoalsAction, syncTarget } from '@/device/protocols/goals/actions';
import { accountId } from '../accountId';
import { goalsOfMonth } from './extractGoals';
import { asSet, convertUnit, goalKeys } from './goalUnits';
import { noteSent } from './submitGoals';

/**
 * Makes the latest goals that the service has of the person this phone's, and those of the watch; answers whether the
 * service told them all. Distances are set in the profile's unit, which has to be known.
 */
export const takeGoals = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account, local } = getState();
    if (account.lacks.includes('settings') || account.lacks.includes('profile')) return false;
    const appId = accountId();
    const month = dayjs().format(DATE_FORMAT_MONTH);
    const months = await Promise.all(goalKeys.map((key) => goalsOfMonth(appId, key, month)));
    // One that was set meanwhile counts, and the service may have it the next time.
    if (months.includes(undefined) || getState().local.goals !== local.goals) return false;

    goalKeys.forEach((key, place) => {
      const latest = months[place]?.findLast(({ value }) => value)?.value;
      if (!latest) return;
      const goal = asSet(latest, key);
      dispatch(setGoalsAction({ [key]: goal }));
      noteSent(appId, key, convertUnit(goal, key));
    });
    dispatch(madeGood('goals'));
    await syncTarget();
    return true;
  });
