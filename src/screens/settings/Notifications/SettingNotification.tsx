/*
 * Lists the events that the watch can tell of, with a switch for each and a menu where there is
 * more than one mode. On opening, the settings and the supported modes are asked of the watch, and
 * the page draws from held, for which notificationOf picks the part of the store. A change sends
 * the whole list of settings along with the entries it touched. The alarm and, on Android, the way
 * to the app list come below the events.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NotifySource } from '@/app/config/notifications';
import { RemindMode } from '@/app/config/reminders';
import { requireModule } from '@/app/calls/missingModules';
import type { NotifySetting } from '@/app/store/types/local';
import type { RootState } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { FormPage, LinkRow, SwitchContent } from '@/screens/shared/form';
import { useGoOn } from '@/screens/shared/useGoOn';
import { AlertMenu, mixin, useAlert } from '@/ui';
import { useFromWatch } from '../parts/useWatchSetting';
import { sideTab } from '../sideTab';

const notificationOf = ({ local }: RootState) => local.notification;

/** The ways in which the watch can tell, and its alarm. */
async function readChoices(): Promise<void> {
  await ble.getSupportedMode();
  // A watch without the alarm is asked nothing more; its modes have been read by then.
  if (!ble.isSupportEnableAntiLost()) return;
  await ble.isSetAntiLostListener(true);
  await ble.isEnableAntiLost();
}

function labelOf(source: number): string {
  const labels = i18n.t('settingsLabel.Notification');
  // A source beyond the list gets the last label: of 5 labels, source 7 takes the one at index 4.
  // The empty string is left for an empty list.
  return labels[source] ?? labels.at(-1) ?? '';
}

/** Of which events on the phone the watch tells, and how. The watch itself says what it can do. */
function NotificationPage() {
  const goOn = useGoOn();
  const { alert } = useAlert();
  const { held, change } = useFromWatch(notificationOf, ble.getNotifySetting);
  const { settings, modes, antiLost } = held;
  useEffect(() => void whileLoading(readChoices).catch(noop), []);

  const updateNotification = (source: number, fields: Partial<NotifySetting>) =>
    change((now) => {
      // Built from the settings that change hands over, not from those of the last render. The
      // fields go into a copy, so the held entry stays unaltered.
      const all = now.settings.map((each) =>
        each.source === source ? { ...each, ...fields } : each,
      );
      // Filtered from the new list, so that it carries the new values.
      const changed = all.filter((each) => each.source === source);
      return ble.setNotificationConfig(all, changed);
    });

  const showApplications = async () => {
    if (!requireModule('NotificationModule')) return;
    // The app list opens only if this is true. Otherwise an alert offers the notification setting,
    // and the row has to be pressed again afterwards.
    if (await ble.isNotificationEnabled()) return goOn('Applications');
    const onConfirm = () => void ble.openNotificationSetting();
    alert({ labels: i18n.t('openSetting'), confirm: true, cancel: true, onConfirm });
  };

  // The modes are copied first, because sort works in place and would reorder the held array.
  return (
    <FormPage>
      {[...modes]
        .sort((one, other) => one.source - other.source)
        .map(({ source, modes: allowed }) => {
          // A source can have modes but no setting; its switch then shows off and its menu stays
          // away.
          const setting = settings.find((each) => each.source === source);
          // Choosing the mode in use once more sends MUTE and leaves isEnable as it is.
          const choose = (mode: RemindMode) =>
            updateNotification(source, { mode: mode === setting?.mode ? RemindMode.MUTE : mode });
          return (
            <View key={source} role="group" aria-label={labelOf(source)}>
              <SwitchContent
                label={labelOf(source)}
                value={setting?.isEnable ?? false}
                onConfirm={(isEnable) => updateNotification(source, { isEnable })}
              />
              {setting?.isEnable && allowed.length > 1 && (
                <AlertMenu
                  value={setting.mode}
                  supportModes={allowed}
                  size={zoom(32)}
                  onChange={choose}
                  style={styles.modes}
                />
              )}
            </View>
          );
        })}
      {ble.isSupportEnableAntiLost() && (
        <SwitchContent
          label={labelOf(NotifySource.ANTI_LOST)}
          value={antiLost}
          onConfirm={(on) => void ble.enableAntiLost(on).catch(noop)}
        />
      )}
      {hostOS() === 'android' && (
        <LinkRow
          label={i18n.t('settingsLabel.applications')}
          onPress={() => void showApplications()}
        />
      )}
    </FormPage>
  );
}

export const SettingNotification = sideTab(NotificationPage, () => ({
  tabBarIconName: 'notification',
  tabBarColor: '#e5952e',
  tabBarLabel: i18n.t('NOTIFICATIONS'),
  // Either is enough, since the page can show the events or the alarm without the other.
  filterCondition: () =>
    ble.isSupportProtocol('INotifySettingProtocol') || ble.isSupportEnableAntiLost(),
}));

const { zoom } = mixin;

const styles = StyleSheet.create({
  modes: { justifyContent: 'flex-start', gap: zoom(3), marginLeft: zoom(-7), marginTop: zoom(-4) },
});
