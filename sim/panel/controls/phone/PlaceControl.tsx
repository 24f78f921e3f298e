/*
 * Shows the phone's whereabouts and changes them through move, which is given just the fields that
 * change. Another city also sets kmNorth to 0; the button then adds 5 to the distance shown, so
 * two clicks lead from 0 to 10.
 */
import { cities } from '../../../cities';
import { positionOf } from '../../../phone/modules/position';
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';
import { Switch } from '../../parts/Switch';

/** Where the phone is. */
export const control: PanelControl = {
  title: 'Place',
  group: 'Phone',
  place: 42,
  Control: ({ phone }) => {
    const { whereabouts, move } = positionOf(phone);
    // A city's name is both the key and the label of its option, so names must differ.
    const { city, kmNorth, hasFix } = whereabouts();
    return (
      <>
        <Choice
          label="The phone is in"
          value={city}
          options={Object.fromEntries(cities.map(({ name }) => [name, name]))}
          onChange={(to) => move({ city: to, kmNorth: 0 })}
        />
        <label>
          {kmNorth} km from the centre
          <button type="button" onClick={() => move({ kmNorth: kmNorth + 5 })}>
            Go 5 km further
          </button>
        </label>
        <Switch label="The phone has a fix" on={hasFix} onChange={(on) => move({ hasFix: on })} />
      </>
    );
  },
};
