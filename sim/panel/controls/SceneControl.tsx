import { scenes } from '../../scenes/Scene';
import type { PanelControl } from '../PanelControl';

/** Situations to start from, each on a phone of its own. */
export const control: PanelControl = {
  title: 'Scene',
  group: 'Phone',
  place: 5,
  Control: ({ startScene }) => (
    <label>
      Begin with
      <select value="" onChange={({ target }) => startScene(target.value)}>
        <option value="" disabled>
          Choose …
        </option>
        {scenes.map(({ name, title }) => (
          <option key={name} value={name}>
            {title}
          </option>
        ))}
      </select>
    </label>
  ),
};
