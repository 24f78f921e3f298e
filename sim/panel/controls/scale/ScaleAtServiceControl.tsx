/*
 * Asks the service once a second for the scale in hand and shows its answer: place, unit, sound,
 * screens, users and firmware. The answer is kept as JSON text and parsed at each drawing. The
 * button only posts; what it changes comes into view with a later read.
 */
import { useEffect, useState } from 'react';
import type { ToldScale } from '../../../service/scales/control';
import type { PanelControl } from '../../PanelControl';

function screensOf({ screens }: ToldScale): string {
  // Without a record of screens all count as shown. With one, weight comes first regardless, then
  // the names set to true: { a: true, b: false } gives "weight, a".
  if (!screens) return 'all';
  const chosen = Object.entries(screens).flatMap(([name, isShown]) => (isShown ? [name] : []));
  return ['weight', ...chosen].join(', ');
}

const usersOf = ({ users }: ToldScale) =>
  users
    .map(
      ({ userIndex, pseudonym = 'no alias', master }) =>
        `${userIndex} ${pseudonym}${master ? ' (master)' : ''}`,
    )
    .join(', ');

/** The scale that is in hand, as the service has it. */
export const control: PanelControl = {
  title: 'Scale at the service',
  group: 'Scale',
  place: 15,
  Control: ({ phone }) => {
    const address = `/control/scales/${phone.scales.inHand.mac}`;
    // As a text, so that the same answer draws nothing anew.
    const [told, setTold] = useState('null');
    // Another scale has another address, which stops the old timer and starts a new one. The first
    // read comes after a second.
    useEffect(() => {
      const read = async () => setTold(JSON.stringify(await (await fetch(address)).json()));
      // A failed request or an answer that isn't JSON counts as an unknown scale until a later
      // read succeeds.
      const timer = setInterval(() => void read().catch(() => setTold('null')), 1000);
      return () => clearInterval(timer);
    }, [address]);

    const scale = JSON.parse(told) as ToldScale | null;
    if (!scale) return <p>The service doesn&apos;t know it.</p>;
    const { info, sound, firmware = 'unknown', newestFirmware = 'none' } = scale;
    return (
      <>
        <p>
          {info.deviceName}, in {info.city}. Unit: {info.weightUnit}. Sound: {sound ? 'on' : 'off'}.
        </p>
        <p>Screens: {screensOf(scale)}</p>
        <p>Users: {usersOf(scale) || 'none'}</p>
        <p>
          Firmware: {firmware}. On offer: {newestFirmware}.
        </p>
        <button type="button" onClick={() => void fetch(`${address}/firmware`, { method: 'POST' })}>
          Offer the scale a newer firmware
        </button>
      </>
    );
  },
};
