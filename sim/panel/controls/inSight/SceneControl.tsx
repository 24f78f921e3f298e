import { robin } from '../../../scenes/parts/people';
import { scenes } from '../../../scenes/Scene';
import type { PanelControl } from '../../PanelControl';
import { runningScene } from '../../runningScene';

/** What this page is, and the situations to start from, each on a phone of its own. */
export const control: PanelControl = {
  title: 'Rivanta, on a simulated phone',
  group: 'Start',
  place: 5,
  Control: ({ phone, startScene }) => {
    const { name, email } = runningScene(phone).get();
    return (
      <>
        <p className="aside">The real app; here you play its devices and its service.</p>
        <p>
          Scene <b>{name}</b>: {scenes.find((scene) => scene.name === name)?.title}
          <br />
          {email ? 'Its account' : 'An account'}: <code>{email || robin.email}</code>, password{' '}
          <code>{robin.password}</code>
        </p>
        <label>
          Begin with
          <select value="" onChange={({ target }) => startScene(target.value)}>
            <option value="" disabled>
              Choose a scene …
            </option>
            {scenes.map((scene) => (
              <option key={scene.name} value={scene.name}>
                {scene.name}: {scene.title}
              </option>
            ))}
          </select>
        </label>
      </>
    );
  },
};
