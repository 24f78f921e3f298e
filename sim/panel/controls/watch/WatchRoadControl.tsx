/*
 * Follows one kind of measurement through watch, phone and service, side by side in a table. An
 * effect gathers the three stations every two seconds into state, and the render merges their
 * times into rows. A station's place in the array is its column, so the order must stay watch,
 * phone, service.
 */
import { useEffect, useState } from 'react';
import type { Kind } from '../../../devices/Counted';
import type { PanelControl } from '../../PanelControl';
import { atService } from '../../road/atService';
import { inPhone } from '../../road/inPhone';
import { onWatch } from '../../road/onWatch';
import type { Station } from '../../road/Station';
import { Choice } from '../../parts/Choice';

/**
 * Limits both what is asked of the phone and the rows of the table.
 */
const SHOWN = 10;

const kinds: Record<Kind, string> = {
  steps: 'Steps',
  heartRate: 'Heart rates',
  bodyTemperature: 'Temperatures',
  sleep: 'Sleep',
};

const timeOf = (ms: number) =>
  new Date(ms).toLocaleString('en-GB', { weekday: 'short', hour: '2-digit', minute: '2-digit' });

/** How far what the watch measured has come, the latest first. */
export const control: PanelControl = {
  title: 'From the watch to the service',
  group: 'Watch',
  place: 18,
  Control: ({ phone }) => {
    const [kind, setKind] = useState<Kind>('steps');
    const [stations, setStations] = useState<Station[]>([]);
    const device = phone.devices.inHand;

    useEffect(() => {
      const look = async () => {
        // Without stored text, '{}' leaves id empty. The phone and the service are then not asked,
        // and their columns show dots.
        const { id = '' } = JSON.parse(phone.disk.texts.get('AppStorage') ?? '{}') as {
          id?: string;
        };
        const watch = onWatch(device, kind);
        const others = id ? [inPhone(phone, id, kind, SHOWN), atService(id, kind)] : [];
        setStations([watch, ...(await Promise.all(others))]);
      };
      // One failed lookup rejects the whole look, and the table empties, the watch's column
      // included.
      const lookAgain = () => void look().catch(() => setStations([]));
      lookAgain();
      const timer = setInterval(lookAgain, 2000);
      // Stops the old timer when the kind or device changes, or else it would go on filling the
      // table with the former choice.
      return () => clearInterval(timer);
    }, [phone, device, kind]);

    // Times found at several stations make one row: 300 and 200 on the watch with 200 and 100 on
    // the phone give 300, 200, 100.
    const times = [...new Set(stations.flatMap((station) => [...station.keys()]))]
      .sort((one, other) => other - one)
      .slice(0, SHOWN);
    return (
      <>
        <Choice label="Values to follow" value={kind} options={kinds} onChange={setKind} />
        <table className="road">
          <thead>
            <tr>
              <th>Measured</th>
              <th>Watch</th>
              <th>Phone</th>
              <th>Service</th>
            </tr>
          </thead>
          <tbody>
            {times.map((time) => (
              <tr key={time}>
                <th>{timeOf(time)}</th>
                {[0, 1, 2].map((at) => (
                  <td key={at}>{stations[at]?.get(time) ?? '·'}</td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </>
    );
  },
};
