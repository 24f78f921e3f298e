import { useEffect } from 'react';
import sound from '@/static/sounds/alarm.wav';
import type { PanelControl } from '../../PanelControl';

const VIBRATES = 400;

/** A browser vibrates once, where it can at all. */
function Ringing() {
  useEffect(() => {
    const timer = setInterval(() => navigator.vibrate?.(VIBRATES), 2 * VIBRATES);
    return () => clearInterval(timer);
  }, []);
  return (
    <>
      <strong>The phone rings and vibrates.</strong>
      <audio src={sound} autoPlay loop />
    </>
  );
}

export const control: PanelControl = {
  title: 'Ringing',
  group: 'At hand',
  place: 15,
  Control: ({ phone }) =>
    phone.module<{ rings: () => boolean }>('Alarm').rings() ? <Ringing /> : null,
};
