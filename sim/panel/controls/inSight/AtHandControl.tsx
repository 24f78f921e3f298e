import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';
import { Switch } from '../../parts/Switch';

/** What is switched and pressed in the middle of anything. */
export const control: PanelControl = {
  title: 'At hand',
  group: 'At hand',
  place: 5,
  Control: ({ phone, startAgain }) => {
    const { link } = phone.devices;
    /** The phone's own dialog lies over the app and gets the key first, also one that only a button closes. */
    const pressBack = () => {
      const [dialog] = phone.dialogs.open;
      if (!dialog) phone.emit('BackKey', 'press');
      else if (!dialog.mustAnswer) dialog.close();
    };
    return (
      <>
        <Choice
          label="Network"
          value={phone.network.state}
          options={{ on: 'On', off: 'Off', slow: 'Slow' }}
          onChange={(state) => phone.network.set(state)}
        />
        <Switch
          label="Bluetooth"
          on={link.isBluetoothOn}
          onChange={(on) => link.setBluetooth(on)}
        />
        {phone.state.os === 'android' && (
          <button type="button" onClick={pressBack}>
            Back key
          </button>
        )}
        <button type="button" onClick={startAgain}>
          Start the app again
        </button>
      </>
    );
  },
};
