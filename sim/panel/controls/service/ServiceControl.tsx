/*
 * Makes the service spoil its answer to a chosen path, and shows the faults still waiting and the
 * latest requests of the app. Both lists live at the service: a timer reads them every two
 * seconds, and each change of the faults reads those again at once. Only the chosen path is state
 * of the form itself. All requests go to addresses under /control/.
 */
import { useEffect, useState } from 'react';
import type { Fault } from '../../../service/faults';
import type { Sent } from '../../../service/journal';
import type { PanelControl } from '../../PanelControl';

/**
 * The value goes to the service as it stands and comes back in the list of faults, where nameIn
 * turns it into this label again.
 */
const answers: Record<string, Fault['answer']> = {
  '204 No content': 204,
  '401 Unauthorized': 401,
  '403 Forbidden': 403,
  '404 Not found': 404,
  '409 Conflict': 409,
  '422 Refused': 422,
  '500 Error': 500,
  'Late by 6 s': 'late',
  'None at all': 'none',
  'Plain text': 'text',
  'A sign-in page': 'page',
};

/**
 * The values must differ from one another, as nameIn finds a label by its value and takes the
 * first that matches. They may overlap, though: '/accounts/' is also the start of
 * '/accounts/token'.
 */
const paths = {
  'Any request': '/v',
  'The token renewal': '/accounts/token',
  'The account': '/accounts/',
  'Paired devices': '/pairing/',
  Firmware: '/firmwares/',
  Activity: '/tracking/',
  Sleep: '/sleep/',
  Workouts: '/v1/sport',
  "The community's page": '/web/community/',
  'A post to the community': '/news/message',
  "Baidu's position of the phone": '/location/ip',
  "The face store's page": '/web/watchfaces/',
  "The face store's faces": '/v2/watchfaces/',
  "The face store's picture": '/facepictures/',
  'Anything of the scale': '/tarvel/',
  "The scale's joining": '/devices/joining',
  "The scale's keys": '/users/me',
  "The scale's users to drop": '/users/to-delete',
  "The scale's serial number": '/serialNumber',
  "The scale's slot": '/userIndex',
  "The scale's firmware source": '/firmwares/settings',
  "The scale's invitations": '/invitations',
  "The scale's change of master": '/master',
  "The scale's user in slot 1": '/users/1',
  "The scale's reset": '/users/reset',
  "The scale's screens and sound": '/settings',
  "The scale's notifications": '/notifications',
  'The region probe': '/geocode/',
  "Google's name of a place": '/geocode/json',
  "Google's search for cities": '/place/autocomplete/',
  "Google's details of a city": '/place/details/',
  "Baidu's name of a place": '/geocoder/',
  "Baidu's search for cities": '/place/v2/',
  'The UUID service': '/uuid/',
  'The forecast': '/weather.ashx',
};

/**
 * The journal may be longer; this many of its last entries are drawn.
 */
const SHOWN = 12;

/**
 * The comma after T keeps the compiler from reading it as a tag in a .tsx file. The type is
 * asserted and not checked, so the caller must name the one that fits.
 */
const told = async <T,>(what: string) => (await (await fetch(`/control/${what}`)).json()) as T;

/**
 * Compares strictly, which works as JSON keeps numbers and texts apart: 409 reads "409 Conflict".
 * A value without a label is shown as it is, so 503 reads "503".
 */
const nameIn = (names: Record<string, unknown>, value: unknown) =>
  Object.keys(names).find((name) => names[name] === value) ?? String(value);

/** The next answer of the service, and what the app sent to it. */
export const control: PanelControl = {
  title: 'Service',
  group: 'Service',
  place: 60,
  Control: () => {
    const [path, setPath] = useState(paths['Any request']);
    // The latest entry is first. When drawn, a status from 200 to 299 counts as good, and a status
    // of 0 shows as a dash.
    const [journal, setJournal] = useState<Sent[]>([]);
    const [faults, setFaults] = useState<Fault[]>([]);

    useEffect(() => {
      const read = async () => {
        // Of 20 entries this keeps the last 12 and turns them round, so the 20th is on top and the
        // 9th at the bottom.
        setJournal((await told<Sent[]>('journal')).slice(-SHOWN).reverse());
        setFaults(await told('faults'));
      };
      // If either read fails the journal is emptied, while the faults stay as last read. The first
      // read comes after two seconds, and the cleanup stops the timer when the control goes.
      const timer = setInterval(() => void read().catch(() => setJournal([])), 2000);
      return () => clearInterval(timer);
    }, []);

    // The faults are read only after the change is answered, so that the list includes it. If
    // either request fails, the second function of the last then swallows the error and the list
    // stays as it was.
    const changeFaults = (change: RequestInit) =>
      void fetch('/control/faults', change)
        .then(() => told<Fault[]>('faults'))
        .then(setFaults, () => {});

    // Choosing an answer posts it at once. The select has a fixed value and springs back, so the
    // same answer can be chosen twice in a row. The label "Late by 6 s" repeats the 6000 ms given
    // here, so the two must change together.
    const spoil = (answer: Fault['answer'] | undefined) =>
      changeFaults({
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ path, answer, ms: 6000 }),
      });

    return (
      <>
        <label>
          Next answer of
          <select value={path} onChange={({ target }) => setPath(target.value)}>
            {Object.entries(paths).map(([name, part]) => (
              <option key={name} value={part}>
                {name}
              </option>
            ))}
          </select>
        </label>
        <label>
          is
          <select value="" onChange={({ target }) => spoil(answers[target.value])}>
            <option value="">as it should be</option>
            {Object.keys(answers).map((name) => (
              <option key={name}>{name}</option>
            ))}
          </select>
        </label>
        {faults.map((fault, at) => (
          <p key={at}>
            Waiting: {nameIn(paths, fault.path)}, {nameIn(answers, fault.answer)}
          </p>
        ))}
        {faults.length > 0 && (
          <button type="button" onClick={() => changeFaults({ method: 'DELETE' })}>
            Answer as usual
          </button>
        )}
        <ol className="journal" aria-label="What the app sent">
          {journal.map(({ at, method, path: sent, status }) => (
            <li key={at + sent}>
              <b className={status >= 200 && status < 300 ? 'good' : 'bad'}>{status || '—'}</b>{' '}
              {method} {sent.replace(/^\/production/, '')}
            </li>
          ))}
        </ol>
      </>
    );
  },
};
