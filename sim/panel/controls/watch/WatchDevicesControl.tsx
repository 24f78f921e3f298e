/*
 * Sets how the device in hand links to the phone and how full its battery is, shows what its QR
 * code holds, and can break the link. Manners go through behave and the battery through change,
 * each given just the field that changes. The button works only while the device is linked.
 */
import type { PanelControl } from '../../PanelControl';
import { Amount } from '../../parts/Amount';
import { Choice } from '../../parts/Choice';
import { codeOf } from '../../parts/codeOf';
import { Switch } from '../../parts/Switch';

/** How the device in hand behaves towards the phone. */
export const control: PanelControl = {
  title: 'Link and battery',
  group: 'Watch',
  place: 12,
  Control: ({ phone }) => {
    // A unit with a side gets a choice of two battery values, any other an amount in per cent.
    // Option keys are texts, so the earbud's value goes through String on the way in and Number on
    // the way out.
    const device = phone.devices.inHand;
    const { inRange, connects } = device.manners;
    return (
      <>
        <Switch label="In range" on={inRange} onChange={(on) => device.behave({ inRange: on })} />
        <Choice
          label="Connects"
          value={connects}
          options={{ 'at once': 'At once', late: 'After 20 seconds', never: 'Never' }}
          onChange={(manner) => device.behave({ connects: manner })}
        />
        {device.unit.side ? (
          <Choice
            label="Battery of the earbud"
            value={String(device.memory.battery)}
            options={{ 3900: 'Full', 3400: 'Low' }}
            onChange={(battery) => device.change({ battery: Number(battery) })}
          />
        ) : (
          <Amount
            label="Battery of the device, %"
            value={device.memory.battery}
            onChange={(battery) => device.change({ battery })}
          />
        )}
        <p>
          Its QR code holds <code>{codeOf(device)}</code>
        </p>
        <button type="button" disabled={!device.isLinked} onClick={() => device.loseLink()}>
          Lose the link
        </button>
      </>
    );
  },
};
