/*
 * Carries changes of the weight unit and of the notification switches to the service and the rest
 * of the app. A unit choice fans out to the app's units, the weather and the scale, while a switch
 * also moves its push topic where it has one to follow.
 */
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import {
  setSmartNotificationSwitch,
  type NotificationSwitch,
} from '@/app/push/notificationSwitches';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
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
    // KG gives METRIC and Celsius; LB gives IMPERIAL and Fahrenheit.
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

export const toggleNotification = (key: NotificationSwitch) =>
  inSession(async (dispatch, getState) => {
    // A function, because the state is read twice: before the request and again after a refusal,
    // when it may have changed.
    const isOn = () => !!getState().iot.tarvel.smartNotificationStatus[key];
    const on = !isOn();
    dispatch(followWithTopic(key, on));
    if (await dispatch(setSmartNotificationSwitch(key, on))) return;
    // Puts the topic back in line with the stored switch. If turning the reminder on is refused
    // and the store still says off, the subscription made above is undone.
    dispatch(followWithTopic(key, isOn()));
    Toast.show(i18n.t('Failed'));
  });
