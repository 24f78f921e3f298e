/*
 * Edits the settings held in the memory of the device in hand, for models with the Target feature.
 * The inputs take their values from that memory and keep no copy; each edit goes to device.change
 * with just the setting concerned.
 */
import type { PanelControl } from '../../PanelControl';
import { Amount } from '../../parts/Amount';
import { Choice } from '../../parts/Choice';
import { Switch } from '../../parts/Switch';

/** What the wearer changes on the watch itself. */
export const control: PanelControl = {
  title: 'Settings of the watch',
  group: 'Watch',
  place: 60,
  Control: ({ phone }) => {
    const device = phone.devices.inHand;
    const { memory, model } = device;
    // Comes before the form, so a model without this feature gets a line of text in place of the
    // inputs.
    if (!model.features.includes('Target')) return <p>Earbuds have none</p>;
    // Goals and screenTimeOut are objects with further fields, so their edits spread the present
    // object first: a new step goal of 9000 is handed over together with the unchanged sleep goal.
    // The unit is a boolean, true for metric, and is translated to and from the option names.
    return (
      <>
        <Amount
          label="Goal, steps"
          value={memory.goals.step}
          step={1000}
          onChange={(step) => device.change({ goals: { ...memory.goals, step } })}
        />
        <Choice
          label="Units"
          value={memory.unit ? 'metric' : 'imperial'}
          options={{ metric: 'Kilometres', imperial: 'Miles' }}
          onChange={(system) => device.change({ unit: system === 'metric' })}
        />
        <Switch
          label="Wrist flick"
          on={memory.wristFlick}
          onChange={(wristFlick) => device.change({ wristFlick })}
        />
        <Amount
          label="Screen stays lit, seconds"
          value={memory.screenTimeOut.duration}
          step={5}
          onChange={(duration) =>
            device.change({ screenTimeOut: { ...memory.screenTimeOut, duration } })
          }
        />
        <Switch
          label="Anti-lost alert"
          on={memory.antiLost}
          onChange={(antiLost) => device.change({ antiLost })}
        />
        <Switch
          label="Watch was set up before"
          on={memory.boxOpened}
          onChange={(boxOpened) => device.change({ boxOpened })}
        />
      </>
    );
  },
};
