import { IMPERIAL, METRIC } from '@/app/config/measurement';
import {
  setSmartNotificationSwitch,
  type NotificationSwitch,
} from '@/app/push/notificationSwitches';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { ScaleWeightUnit } from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { changeTarvelUnitIfNeededAction } from '@/scale/services/state/settings';
import { topicMap } from '@/scale/services/topicMap';
import { updateMetricOrImperialUnit, updateWeatherUnit } from '@/services/account/profile/units';
import { Toast } from '@/ui';

/** The whole app follows the scale's unit. */
export const changeWeightUnit =
  (unit: ScaleWeightUnit): StoreOperation =>
  (dispatch) => {
    const system = unit === 'KG' ? METRIC : IMPERIAL;
    updateMetricOrImperialUnit(system).catch(noop);
    updateWeatherUnit(system === METRIC ? 'Celsius' : 'Fahrenheit');
    void dispatch(changeTarvelUnitIfNeededAction(system));
  };

const followWithTopic =
  (key: NotificationSwitch, on: boolean): StoreOperation =>
  (dispatch) => {
    if (key === 'reminder') dispatch(subscribeToTopic(topicMap.reminder, on)).catch(noop);
  };

/** Of each switch whose changes are on their way: how many, and how the service has it. */
const saving = new Map<NotificationSwitch, { changes: number; saved: boolean }>();

/** The switch moves at once, and goes back to how the service has it when that doesn't take the change. */
export const toggleNotification = (key: NotificationSwitch) =>
  inSession(async (dispatch, getState) => {
    const on = !getState().iot.tarvel.smartNotificationStatus[key];
    const known = saving.get(key) ?? { changes: 0, saved: !on };
    saving.set(key, known);
    known.changes += 1;
    dispatch(followWithTopic(key, on));
    const isSaved = await dispatch(setSmartNotificationSwitch(key, on));
    if (isSaved) known.saved = on;
    known.changes -= 1;
    if (known.changes > 0) return;
    saving.delete(key);
    if (isSaved) return;
    dispatch(AppActions.tarvelNotification({ [key]: known.saved ? 1 : 0 }));
    dispatch(followWithTopic(key, known.saved));
    Toast.show(i18n.t('Failed'));
  });
