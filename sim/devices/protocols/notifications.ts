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

/** The watches that send their histories have an anti-lost alarm with a switch of its own. */
const offers = (model: Model, source: NotifySource) =>
  source !== NotifySource.ANTI_LOST || model.histories !== 'pushed';

export const protocol = protocolOf('NotifySettingProtocolModule', {
  getNotifySetting: tells('notifications'),
  setNotifySetting: ({ memory }, all, changed) => {
    memory.notifications = all.map(
      (setting) => changed.find(({ source }) => source === setting.source) ?? setting,
    );
  },
  getSupportedConfigs: ({ model, memory }) =>
    memory.notifications
      .filter(({ source }) => offers(model, source))
      .map(({ source }) => ({ source, modes: modesOf(model, source) })),
});
