import { useCallback, useEffect } from 'react';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, SwitchContent } from '@/screens/shared/form';
import { useShownAtOnce } from '../parts/useShownAtOnce';
import { lists, sideTab } from '../sideTab';

const silent = { isRingEnable: false, isVibrationEnable: false };

type Mode = typeof silent;

/** Whether the watch rings and vibrates. It takes both together, so each change begins with what it then holds. */
function SoundModePage() {
  const [{ isRingEnable, isVibrationEnable }, onWatch] = useShownAtOnce(silent);
  const read = useCallback(() => onWatch.read(ble.getSoundMode).catch(noop), [onWatch]);
  useEffect(() => void read(), [read]);

  const change = (fields: Partial<Mode>) => {
    const isTold = read();
    const send = async (mode: Mode) =>
      (await isTold) && ble.setSoundMode(mode.isRingEnable, mode.isVibrationEnable);
    onWatch.change((held) => ({ ...held, ...fields }), send).catch(noop);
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
        value={!isRingEnable && !isVibrationEnable}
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
