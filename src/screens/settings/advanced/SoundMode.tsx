import { useEffect, useRef, useState } from 'react';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, SwitchContent } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';

const silent = { isRingEnable: false, isVibrationEnable: false };

/** Whether the watch rings and vibrates. A press shows at once, and is taken back when the watch refuses. */
function SoundModePage() {
  const [shown, setShown] = useState(silent);
  const onWatch = useRef(silent);
  const underWay = useRef(0);
  const { isRingEnable: ring, isVibrationEnable: vibrate } = shown;

  useEffect(() => {
    ble.getSoundMode().then((mode = silent) => {
      onWatch.current = mode;
      if (underWay.current === 0) setShown(mode);
    }, noop);
  }, []);

  const send = async (isRingEnable: boolean, isVibrationEnable: boolean) => {
    const mode = { isRingEnable, isVibrationEnable };
    setShown(mode);
    underWay.current += 1;
    await ble.setSoundMode(isRingEnable, isVibrationEnable).then(() => {
      onWatch.current = mode;
    }, noop);
    underWay.current -= 1;
    if (underWay.current === 0) setShown(onWatch.current);
  };

  return (
    <FormPage>
      <SwitchContent
        label={i18n.t('settingsLabel.ringTone')}
        value={ring}
        onConfirm={(on) => void send(on, vibrate)}
      />
      <SwitchContent
        label={i18n.t('settingsLabel.vibrate')}
        value={vibrate}
        onConfirm={(on) => void send(ring, on)}
      />
      <SwitchContent
        label={i18n.t('settingsLabel.silenceMode')}
        value={!ring && !vibrate}
        onConfirm={(on) => void send(!on, !on)}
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
