import { DeviceType } from '@/app/config/DeviceType';
import type { PanelControl } from '../../PanelControl';

/** The earbuds around the phone. Those in hand show what they play. */
export const control: PanelControl = {
  title: 'Earbuds around the phone',
  group: 'Earbuds',
  place: 10,
  Control: ({ phone: { devices } }) =>
    devices.all
      .filter(({ type }) => type === DeviceType.Oryne)
      .map(({ name, isLinked }) => (
        <label key={name}>
          {name}
          {isLinked && ', linked'}
          <button
            type="button"
            disabled={devices.inHand.name === name}
            onClick={() => devices.pickUp(name)}
          >
            Take them
          </button>
        </label>
      )),
};
