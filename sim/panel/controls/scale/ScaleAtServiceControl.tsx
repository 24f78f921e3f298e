import { useEffect, useState } from 'react';
import type { ToldScale } from '../../../service/scales/control';
import type { PanelControl } from '../../PanelControl';

function screensOf({ screens }: ToldScale): string {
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
    const [scale, setScale] = useState<ToldScale | null>(null);
    useEffect(() => {
      const read = async () => setScale((await (await fetch(address)).json()) as ToldScale | null);
      const timer = setInterval(() => void read().catch(() => setScale(null)), 1000);
      return () => clearInterval(timer);
    }, [address]);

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
