import { needs } from '@/app/needs';
import { AppActions } from '@/app/store/actions/AppActions';
import { shownAtOnce } from '@/app/store/shownAtOnce';
import { stateStore } from '@/app/store/stateStore';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { SmartNotifications } from '@/app/store/types/tarvel';

export type NotificationSwitch = keyof SmartNotifications;

/** The same switches as the service has them. */
const asFlags = (state: Partial<SmartNotifications>) =>
  Object.fromEntries(Object.entries(state).map(([name, on]) => [name, on === 1]));

function asState(flags: Record<string, unknown>): SmartNotifications {
  const of = (name: NotificationSwitch) => (flags[name] === true ? 1 : 0);
  return {
    measurement: of('measurement'),
    progress: of('progress'),
    goal: of('goal'),
    reminder: of('reminder'),
  };
}

const atService = shownAtOnce<SmartNotifications>({
  get: () => stateStore.getState().iot.tarvel.smartNotificationStatus,
  set: (state) => stateStore.dispatch(AppActions.tarvelNotification(state)),
});

/** Reads the scale's notification switches from the service. */
export const getNotificationSwitch = (): StoreOperation<Promise<unknown>> => (_, getState) =>
  atService.read(async () => {
    const { code, body } = await needs.getNotificationSettings(getState().account.account_id);
    if (code !== 200 || typeof body !== 'object' || body === null) return undefined;
    return asState(body as Record<string, unknown>);
  });

/** Answers whether the service took it. */
const change =
  (
    changed: Partial<SmartNotifications>,
    sent: (all: SmartNotifications) => Partial<SmartNotifications>,
  ): StoreOperation<Promise<boolean>> =>
  (_, getState) =>
    atService
      .change(
        (state) => ({ ...state, ...changed }),
        async (all) => {
          const { account_id } = getState().account;
          const { code } = await needs.saveNotificationSettings(account_id, asFlags(sent(all)));
          return code >= 200 && code < 300;
        },
      )
      .catch(() => false);

export const setSmartNotificationSwitch = (key: NotificationSwitch, on = true) =>
  change({ [key]: on ? 1 : 0 }, (all) => all);

// An agreed name without a caller here.
export const enableAllTarvelSwitches = (keys: NotificationSwitch[], on = true) => {
  const changed = Object.fromEntries(keys.map((key) => [key, on ? 1 : 0]));
  return change(changed, () => changed);
};
