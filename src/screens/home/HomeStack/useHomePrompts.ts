import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { onAppState } from '@/platform/lifecycle/appState';
import { promptUserAction } from '@/screens/account/promptUserAction';
import { AppleHealthKit } from '@/sync/healthPlatforms/AppleHealthKit';
import { alertOperations } from '@/ui/alerts/alertState';

/** A watch can only pass on the notifications that the app may read. */
async function askForNotifications(): Promise<void> {
  if (await ble.isNotificationEnabled()) return;
  alertOperations.alert({
    labels: i18n.t('openSetting'),
    confirm: true,
    cancel: true,
    onConfirm: () => void ble.openNotificationSetting(),
  });
}

/** What the home tab asks its user: once what the phone has to allow, and whenever the app comes to the front the rest. */
export function useHomePrompts(): void {
  const dispatch = useDispatch<AppDispatch>();
  useEffect(() => {
    const prompt = () => void dispatch(promptUserAction()).catch(() => {});
    const begin = async () => {
      if (hostOS() === 'android') askForNotifications().catch(() => {});
      else await AppleHealthKit.requestAuthorization().catch(() => {});
      prompt();
    };
    void begin();
    return onAppState((state) => {
      if (state === 'active') prompt();
    });
  }, [dispatch]);
}
