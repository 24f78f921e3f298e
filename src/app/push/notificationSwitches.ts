import { needs } from '@/app/needs';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { SmartNotifications } from '@/app/store/types/tarvel';

export type NotificationSwitch = keyof SmartNotifications;

const switches: NotificationSwitch[] = ['measurement', 'progress', 'goal', 'reminder'];

/** The same switches as the service has them. */
const asFlags = (state: Partial<SmartNotifications>) =>
  Object.fromEntries(Object.entries(state).map(([name, on]) => [name, on === 1]));

const asState = (flags: Record<string, unknown>) =>
  Object.fromEntries(switches.map((name) => [name, flags[name] === true ? 1 : 0]));

/** Reads the scale's notification switches from the service. */
export const getNotificationSwitch =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    const { code, body } = await needs.getNotificationSettings(getState().account.account_id);
    if (code !== 200 || typeof body !== 'object' || body === null) return;
    dispatch(AppActions.tarvelNotification(asState(body as Record<string, unknown>)));
  };

/** Answers whether the service took it. */
const send =
  (changed: Partial<SmartNotifications>): StoreOperation<Promise<boolean>> =>
  (dispatch, getState) => {
    dispatch(AppActions.tarvelNotification(changed));
    return needs.saveNotificationSettings(getState().account.account_id, asFlags(changed)).then(
      ({ code }) => code >= 200 && code < 300,
      () => false,
    );
  };

export const setSmartNotificationSwitch =
  (key: NotificationSwitch, on = true): StoreOperation<Promise<boolean>> =>
  (dispatch, getState) => {
    const current = getState().iot.tarvel.smartNotificationStatus;
    return dispatch(send({ ...current, [key]: on ? 1 : 0 }));
  };

export const enableAllTarvelSwitches =
  (keys: NotificationSwitch[], on = true): StoreOperation =>
  (dispatch) => {
    void dispatch(send(Object.fromEntries(keys.map((key) => [key, on ? 1 : 0]))));
  };
