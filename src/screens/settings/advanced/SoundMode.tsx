/*
 * Shows ringing and vibration as switches, with a third for silence that is derived from the two.
 * The switches follow the store: read puts the watch's answer there, and switchTo stores the
 * wanted pair at once, sends it and puts the former value back if the watch doesn't take it.
 */
import { useLayoutEffect } from 'react';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { storeSetting } from '@/device/storeSetting';
import { i18n } from '@/i18n/i18n';
import { FormPage, SwitchContent } from '@/screens/shared/form';
import { useWatchSetting } from '../parts/useWatchSetting';
import { lists, sideTab } from '../sideTab';

interface Mode {
  isRingEnable: boolean;
  isVibrationEnable: boolean;
}

/**
 * Undefined stands for a watch that hasn't answered. The switches compare strictly with true or
 * false, so all three are off then, the silence one included.
 */
const untold = { isRingEnable: undefined, isVibrationEnable: undefined };

async function read() {
  // A failed read gives undefined and leaves the store as it was.
  const told = await ble.getSoundMode().catch(noop);
  if (told) storeSetting('soundMode', told);
  return told;
}

/** Whether the watch rings and vibrates. It takes both together. */
function SoundModePage() {
  const { held, change } = useWatchSetting('soundMode', read);
  const { isRingEnable, isVibrationEnable } = held;
  // What is kept may be another watch's, whose silence would be switched off here.
  useLayoutEffect(() => storeSetting('soundMode', untold), []);

  const switchTo = (fields: Partial<Mode>) =>
    change(async (told) => {
      // Later spreads win, so the pressed field replaces the told one. With both on, switching
      // ringing off sends false and true.
      const next = { isRingEnable: false, isVibrationEnable: false, ...told, ...fields };
      storeSetting('soundMode', next);
      const isTaken = ble.setSoundMode(next.isRingEnable, next.isVibrationEnable);
      // A failed call and a falsy answer count alike as not taken.
      if (!(await isTaken.catch(noop))) storeSetting('soundMode', told);
    });

  return (
    <FormPage>
      <SwitchContent
        label={i18n.t('settingsLabel.ringTone')}
        value={isRingEnable === true}
        onConfirm={(on) => switchTo({ isRingEnable: on })}
      />
      <SwitchContent
        label={i18n.t('settingsLabel.vibrate')}
        value={isVibrationEnable === true}
        onConfirm={(on) => switchTo({ isVibrationEnable: on })}
      />
      <SwitchContent
        label={i18n.t('settingsLabel.silenceMode')}
        value={isRingEnable === false && isVibrationEnable === false}
        onConfirm={(on) => switchTo({ isRingEnable: !on, isVibrationEnable: !on })}
      />
    </FormPage>
  );
}

export const SoundMode = sideTab(SoundModePage, () => ({
  tabBarIconName: 'soundMode',
  tabBarColor: '#706f6f',
  tabBarLabel: i18n.t('SOUNDMODE'),
  filterCondition: lists('IRemindModeProtocol'),
}));
