/*
 * Moves drinks, goals and steps between the store and the bottle's service. Each operation takes
 * the account from the state, calls the client and judges the answer by its code. Uploading drinks
 * and storing a goal are followed by a read, so that the store ends up with what the service
 * holds. Updating or deleting a drink changes nothing in the store.
 */
import dayjs from 'dayjs';
import { DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { fieldsOf } from '@/app/net/fieldsOf';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { EbroltIntake } from '@/app/store/types/ebrolt';
import type { StoreOperation } from '@/app/store/types/RootState';
import { today } from '@/app/utils/dates/days';
import {
  api_deleteDrinkRecoder,
  api_getHistoryDrink,
  api_getMostRecentPostedDatetime,
  api_updateDrinkRecoder,
  api_uploadDrinkRecoder,
  api_uploadSevenDaysSteps,
  getBottleGoals,
  Period,
  setBottleGoals,
} from './client';

// Agreed names, all that follows: the bottle has no pages.
// What is drunk and what should be. An operation answers false when the service didn't do as asked.

export const getHistoryDrinkAction = (
  date: string,
  unit = 'ml',
  type = Period.MONTH,
  byDay = false,
) =>
  inSession(async (_, getState) => {
    const answer = await api_getHistoryDrink(
      getState().account.account_id,
      date,
      unit,
      type,
      byDay,
    );
    // Without a date there is no answer at all, which gives false just as a failed request does.
    return answer?.code === 200 && fieldsOf(answer.body);
  });

export const saveBottleDrinkRecodersToLoaclAction =
  (records: EbroltIntake[]): StoreOperation =>
  (dispatch) => {
    // An empty list never reaches the store.
    if (records.length > 0) dispatch(AppActions.ebroltIntakes(records));
  };

export const getDailyIntakeAction = (day: string) =>
  inSession(async (dispatch) => {
    const history = await dispatch(getHistoryDrinkAction(day, 'ml', Period.DAY));
    const { data } = fieldsOf(history);
    // The day's drinks are in the first entry of the data. Any other shape stores nothing, and the
    // history is still returned.
    const { intakes } = fieldsOf(Array.isArray(data) ? data[0] : undefined);
    if (Array.isArray(intakes)) dispatch(saveBottleDrinkRecodersToLoaclAction(intakes));
    return history;
  });

/** Sends the drinks that the service may not have yet, without those that were deleted this month. */
export const uploadDrinkRecoderAction = (records: EbroltIntake[]) =>
  inSession(async (dispatch, getState) => {
    const accountId = getState().account.account_id;
    const last = await api_getMostRecentPostedDatetime(accountId);
    // Deleted drinks are looked up under the current month only.
    const ofMonth = getState().iot.ebrolt.intakes[dayjs().format(DATE_FORMAT_MONTH)] ?? [];
    // Compares moments and not texts, so the same time written in another way still matches.
    const isDeleted = (datetime: string) =>
      ofMonth.some((stored) => stored.isDelete && dayjs(stored.datetime).isSame(datetime));
    // The limit is inclusive: with the last one at 9:00, a drink at 9:00 is sent again and one at
    // 8:00 is not. When no last date is known, all records go.
    const kept = last
      ? records.filter(({ datetime }) => !last.isAfter(datetime) && !isDeleted(datetime))
      : records;
    // Nothing to send counts as done.
    if (kept.length === 0) return true;
    // This change is answered with 200, unlike the updates and deletions below, which expect 204.
    if ((await api_uploadDrinkRecoder(accountId, kept)).code !== 200) return false;
    // Reads back today's drinks alone, even if older ones were sent.
    await dispatch(getDailyIntakeAction(today()));
    return true;
  });

export const updateDrinkRecoderAction = (id: string, record: EbroltIntake) =>
  inSession(
    async (_, getState) =>
      (await api_updateDrinkRecoder(getState().account.account_id, id, record)).code === 204,
  );

export const deleteDrinkRecoderAction = (id: string) =>
  inSession(
    async (_, getState) =>
      (await api_deleteDrinkRecoder(getState().account.account_id, id)).code === 204,
  );

export const getBottleGoalAction = (date = today(), type = Period.MONTH) =>
  inSession(async (dispatch, getState) => {
    const { code, body } = await getBottleGoals(getState().account.account_id, date, type);
    const { data } = fieldsOf(body);
    // Stored under the month whatever the period was: "2024-03-09" goes to "2024-03".
    if (code === 200 && data) dispatch(AppActions.ebroltGoals({ [date.slice(0, 7)]: data }));
  });

/** With "ml" the goal is given in litres. */
export const storeBottleGoalAction = (value: number, unit: string) =>
  inSession(async (dispatch, getState) => {
    // 2.3 with "ml" becomes 2300; a value in another unit goes as it is.
    const goal = unit === 'ml' ? value * 1000 : value;
    const { code } = await setBottleGoals(getState().account.account_id, new Date(), unit, goal);
    if (code === 204) await dispatch(getBottleGoalAction());
    return code === 204;
  });

export const fetchEbroltDataAction = () =>
  inSession(async (dispatch) => {
    // The reads don't depend on each other and run side by side. Their codes are not looked at, so
    // the result is true even if the service had nothing.
    await Promise.all([dispatch(getBottleGoalAction()), dispatch(getDailyIntakeAction(today()))]);
    return true;
  });

/** Once an hour at most; in between it answers nothing. */
export const uploadSevenDaysStepsAction = (data: unknown[]) =>
  inSession(async (dispatch, getState) => {
    const { lastUploadDate } = getState().iot.ebrolt.waterAppleHealth;
    // The difference is cut to whole hours: 59 minutes count as 0 and hold the upload back, 60
    // count as 1 and let it through.
    if (lastUploadDate && dayjs().diff(lastUploadDate, 'hour') < 1) return undefined;
    const { code } = await api_uploadSevenDaysSteps(getState().account.account_id, data);
    // The time is noted only after success, so a failed upload may be repeated at once.
    if (code === 204)
      dispatch(AppActions.ebroltAppleHealth.updateUploadTime(new Date().toISOString()));
    return code === 204;
  });
