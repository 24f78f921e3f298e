import { useState } from 'react';
import { moveClocks } from '../../moveClocks';
import type { PanelControl } from '../../PanelControl';

const HOUR = 3_600_000;

/** What happens to a running app: it leaves the front, time passes, a link opens it. */
export const control: PanelControl = {
  title: 'App',
  group: 'Phone',
  place: 20,
  Control: ({ phone, startAgain }) => {
    const [link, setLink] = useState('rudiredadirerizevo://invitation?code=A1B2&product=tarvel');
    const [typed, setTyped] = useState<string>();
    const inFront = phone.state.appState === 'active';
    const ahead = Math.round(phone.state.clockAhead / HOUR);
    return (
      <>
        <label>
          Clock, hours ahead
          <input
            type="number"
            value={typed ?? ahead}
            onBlur={() => setTyped(undefined)}
            onChange={({ target }) => {
              setTyped(target.value);
              // A minus sign alone is no number yet.
              if (target.value)
                void moveClocks(phone, Number(target.value) * HOUR).then(startAgain);
            }}
          />
        </label>
        <button
          type="button"
          onClick={() => phone.set({ appState: inFront ? 'background' : 'active' })}
        >
          {inFront ? 'Send the app to the background' : 'Bring the app back'}
        </button>
        <label>
          Link to the app
          <input value={link} onChange={({ target }) => setLink(target.value)} />
        </label>
        <button
          type="button"
          onClick={() => {
            phone.set({ appState: 'active' });
            phone.emit('App', 'link', link);
          }}
        >
          Open the link
        </button>
        <button
          type="button"
          onClick={() => {
            phone.module<{ startWith: (link: string) => void }>('App').startWith(link);
            startAgain();
          }}
        >
          Start the app by the link
        </button>
        <button type="button" onClick={() => phone.emit('DeveloperMenu', 'Developer page')}>
          Open the developer page
        </button>
      </>
    );
  },
};
