import {
  setSmartNotificationSwitch,
  type NotificationSwitch,
} from '@/app/push/notificationSwitches';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { topicMap } from '@/scale/services/topicMap';
import { Toast } from '@/ui';

const followWithTopic =
  (key: NotificationSwitch, on: boolean): StoreOperation =>
  (dispatch) => {
    if (key === 'reminder') dispatch(subscribeToTopic(topicMap.reminder, on)).catch(noop);
  };

export const toggleNotification = (key: NotificationSwitch) =>
  inSession(async (dispatch, getState) => {
    const isOn = () => !!getState().iot.tarvel.smartNotificationStatus[key];
    const on = !isOn();
    dispatch(followWithTopic(key, on));
    if (await dispatch(setSmartNotificationSwitch(key, on))) return;
    dispatch(followWithTopic(key, isOn()));
    Toast.show(i18n.t('Failed'));
  });
