import { NotifySource } from '@/app/config/notifications';
import { RemindMode } from '@/app/config/reminders';
import type { Model } from '../models';
import { protocolOf, tells } from '../Protocol';

const { RING, VIBRATION, RING_VIBRATION, DOUBLE_RING, DOUBLE_VIBRATION, MUTE } = RemindMode;

/** Some watches only vibrate; the others have more to choose from for people than for programs. */
function modesOf(model: Model, source: NotifySource): RemindMode[] {
  if (model.alertsOnlyByVibration) return [VIBRATION];
  const ofPeople = [NotifySource.PHONE_CALL, NotifySource.SMS, NotifySource.SOCIAL];
  const plain = [RING, VIBRATION, RING_VIBRATION];
  return ofPeople.includes(source) ? [...plain, DOUBLE_RING, DOUBLE_VIBRATION, MUTE] : plain;
}

export const protocol = protocolOf('NotifySettingProtocolModule', {
  getNotifySetting: tells('notifications'),
  setNotifySetting: ({ memory }, all, changed) => {
    memory.notifications = all.map(
      (setting) => changed.find(({ source }) => source === setting.source) ?? setting,
    );
  },
  getSupportedConfigs: ({ model, memory }) =>
    memory.notifications.map(({ source }) => ({ source, modes: modesOf(model, source) })),
});
