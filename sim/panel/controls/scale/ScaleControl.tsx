/*
 * Picks the scale in hand, has someone step on it, and sets its battery and its next mishap.
 * Nearly all of this belongs to the phone's scales and is read from them at each drawing; only the
 * weight to step on with is kept here. What the scale displays and remembers is shown between the
 * controls.
 */
import { useState } from 'react';
import type { Mishap } from '../../../devices/scale/Visit';
import type { PanelControl } from '../../PanelControl';
import { Amount } from '../../parts/Amount';
import { Choice } from '../../parts/Choice';

/**
 * The type demands a label for each Mishap, so a new kind can't be left out of the choice.
 */
const mishaps: Record<Mishap, string> = {
  silent: 'Stays silent',
  disconnects: 'Disconnects',
  refuses: 'Refuses',
  'loses its network': 'Loses its network',
};

const batteries = { FULL: 'Full', MEDIUM: 'Half full', LOW: 'Low', DISABLED: 'Unknown' };

/** The scales on the floor, and whoever stands on one. */
export const control: PanelControl = {
  title: 'Scale',
  group: 'Scale',
  place: 10,
  Control: ({ phone }) => {
    // This reaches the scale only when the button calls stepOn; at 0 or below the button is
    // disabled.
    const [weight, setWeight] = useState(78.4);
    const { scales } = phone;
    const scale = scales.inHand;
    const { users, ssid, battery } = scale.memory;
    // Pairs of mac and label, from which the options are built. The label ends the name with the
    // last five characters of the mac, and a scale without users reads "no of 8 users".
    const names = scales.all.map(({ mac, memory }) => [
      mac,
      `Tarvel#${mac.slice(-5)}, ${memory.users.length || 'no'} of 8 users`,
    ]);
    return (
      <>
        <Choice
          label="Scale"
          value={scale.mac}
          options={Object.fromEntries(names) as Record<string, string>}
          onChange={(mac) => scales.pickUp(mac)}
        />
        <Amount label="Weight on the scale, kg" value={weight} step={0.1} onChange={setWeight} />
        <button type="button" disabled={weight <= 0} onClick={() => void scales.stepOn(weight)}>
          Step on the scale
        </button>
        {scale.display && <p role="status">{scale.display}</p>}
        <p>
          {ssid ? `In the network ${ssid}.` : 'In no network.'} It knows{' '}
          {users.map((user) => `${user.pseudonym} (${user.weight} kg)`).join(', ') || 'nobody'}.
        </p>
        <Choice
          label="Scale's battery"
          value={battery}
          options={batteries}
          onChange={(to) => {
            // The memory changes before the report starts, so that the report can carry the new
            // level.
            scale.change({ battery: to });
            void scale.report();
          }}
        />
        <Choice
          label="Next time, the scale"
          value={scales.link.mishap ?? ''}
          options={{ '': 'Does as it is told', ...mishaps }}
          onChange={(how) => {
            // A falsy choice is stored as undefined, which the choice above shows as doing what it
            // is told. The call of changed() comes after the assignment, so that whoever it tells
            // finds the new mishap.
            scales.link.mishap = how || undefined;
            phone.changed();
          }}
        />
      </>
    );
  },
};
