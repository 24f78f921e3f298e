/*
 * Switches the app's access to notifications, lets a call about them fail, and lists the apps
 * whose notifications are passed on. All of it is read from the notification module at each
 * drawing.
 */
import { RemindAppItem } from '@/app/config/notifications';
import type { PhoneNotifications } from '../../../phone/modules/notifications';
import type { PanelControl } from '../../PanelControl';
import { Switch } from '../../parts/Switch';

/** The notifications of other apps, which the phone passes on to the watch. */
export const control: PanelControl = {
  title: 'Notifications of other apps',
  group: 'Phone',
  place: 47,
  Control: ({ phone }) => {
    // The switches get grant and failNext as bare functions, so these must work without being
    // called on the module.
    const notifications = phone.module<PhoneNotifications>('NotificationModule');
    const passedOn = notifications
      .apps()
      .filter(({ isEnable }) => isEnable)
      .map(({ appName, reminderType }) => {
        // A name such as ONE_TWO reads "one two"; replace with a string changes the first
        // underscore only.
        const style = RemindAppItem[reminderType]?.replace('_', ' ').toLowerCase();
        return `${appName} (${style})`;
      });
    return (
      <>
        <Switch
          label="Notification access"
          on={notifications.isGranted()}
          onChange={notifications.grant}
        />
        <Switch
          label="Next call about notifications fails"
          on={notifications.failsNext()}
          onChange={notifications.failNext}
        />
        <p>Passed on: {passedOn.join(', ') || 'none'}</p>
      </>
    );
  },
};
