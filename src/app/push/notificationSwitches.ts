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

const send =
  (changed: Partial<SmartNotifications>): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.tarvelNotification(changed));
    // The service is right: the settings read it again whenever they are shown.
    needs.saveNotificationSettings(getState().account.account_id, asFlags(changed)).catch(() => {});
  };

export const setSmartNotificationSwitch =
  (key: NotificationSwitch, on = true): StoreOperation =>
  (dispatch, getState) => {
    const current = getState().iot.tarvel.smartNotificationStatus;
    dispatch(send({ ...current, [key]: on ? 1 : 0 }));
  };

export const enableAllTarvelSwitches =
  (keys: NotificationSwitch[], on = true): StoreOperation =>
  (dispatch) => {
    dispatch(send(Object.fromEntries(keys.map((key) => [key, on ? 1 : 0]))));
  };
