import type { Device } from '../../devices/Device';
import type { PanelControl } from '../PanelControl';
import { Amount } from './watch/Amount';
import { Choice } from './watch/Choice';
import { codeOf } from './watch/codeOf';
import { Switch } from './watch/Switch';

function stateOf(device: Device): string {
  if (device.isLinked) return 'linked';
  return device.manners.inRange ? 'in range' : 'away';
}

/** The watches and earbuds around the phone, and how they behave. */
export const control: PanelControl = {
  title: 'Watches and earbuds',
  group: 'Watch',
  place: 12,
  Control: ({ phone }) => {
    const { link, all, inHand: device } = phone.devices;
    const { inRange, connects } = device.manners;
    return (
      <>
        <Switch
          label="Bluetooth"
          on={link.isBluetoothOn}
          onChange={(on) => link.setBluetooth(on)}
        />
        <Choice
          label="Device in hand"
          value={device.name}
          options={Object.fromEntries(
            all.map((each) => [each.name, `${each.name}, ${stateOf(each)}`]),
          )}
          onChange={(name) => phone.devices.pickUp(name)}
        />
        <Switch label="In range" on={inRange} onChange={(on) => device.behave({ inRange: on })} />
        <Choice
          label="Connects"
          value={connects}
          options={{ 'at once': 'At once', late: 'After 20 seconds', never: 'Never' }}
          onChange={(manner) => device.behave({ connects: manner })}
        />
        <Amount
          label="Battery"
          value={device.memory.battery}
          onChange={(battery) => device.change({ battery })}
        />
        <p>
          Code <code>{codeOf(device)}</code>
        </p>
        <button type="button" disabled={!device.isLinked} onClick={() => device.loseLink()}>
          Lose the link
        </button>
      </>
    );
  },
};
