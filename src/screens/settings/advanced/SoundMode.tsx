import { useCallback, useEffect } from 'react';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, SwitchContent } from '@/screens/shared/form';
import { useShownAtOnce } from '../parts/useShownAtOnce';
import { lists, sideTab } from '../sideTab';

interface Mode {
  isRingEnable: boolean;
  isVibrationEnable: boolean;
}

const silent: Mode = { isRingEnable: false, isVibrationEnable: false };

/** Whether the watch rings and vibrates. It takes both together, so each change begins with what it then holds. */
function SoundModePage() {
  // Until the watch has told, nothing is on: a silence that isn't there would be switched off.
  const [mode, onWatch] = useShownAtOnce<Mode | undefined>(undefined);
  const { isRingEnable, isVibrationEnable } = mode ?? silent;
  const read = useCallback(() => onWatch.read(ble.getSoundMode).catch(noop), [onWatch]);
  useEffect(() => void read(), [read]);

  const change = (fields: Partial<Mode>) => {
    const isTold = read();
    const send = async (next: Mode = silent) =>
      (await isTold) && ble.setSoundMode(next.isRingEnable, next.isVibrationEnable);
    onWatch.change((held = silent) => ({ ...held, ...fields }), send).catch(noop);
  };

  return (
    <FormPage>
      <SwitchContent
        label={i18n.t('settingsLabel.ringTone')}
        value={isRingEnable}
        onConfirm={(on) => change({ isRingEnable: on })}
      />
      <SwitchContent
        label={i18n.t('settingsLabel.vibrate')}
        value={isVibrationEnable}
        onConfirm={(on) => change({ isVibrationEnable: on })}
      />
      <SwitchContent
        label={i18n.t('settingsLabel.silenceMode')}
        value={!!mode && !isRingEnable && !isVibrationEnable}
        onConfirm={(on) => change({ isRingEnable: !on, isVibrationEnable: !on })}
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
