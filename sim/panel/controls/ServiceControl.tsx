import { useEffect, useState } from 'react';
import type { Fault } from '../../service/faults';
import type { Sent } from '../../service/journal';
import type { PanelControl } from '../PanelControl';

const answers: Record<string, Fault['answer']> = {
  '401 Unauthorized': 401,
  '403 Forbidden': 403,
  '409 Conflict': 409,
  '422 Refused': 422,
  '500 Error': 500,
  'Late by 6 s': 'late',
  'None at all': 'none',
  'Plain text': 'text',
  'A sign-in page': 'page',
};

const paths = {
  'Any request': '/v',
  'The token renewal': '/accounts/token',
  'The account': '/accounts/',
  'Paired devices': '/pairing/',
  Firmware: '/firmwares/',
  Activity: '/tracking/',
  Sleep: '/sleep/',
  Workouts: '/v1/sport',
  'The region probe': '/geocode/',
};

const SHOWN = 12;

/** The next answer of the service, and what the app sent to it. */
export const control: PanelControl = {
  title: 'Service',
  place: 60,
  Control: () => {
    const [path, setPath] = useState(paths['Any request']);
    const [journal, setJournal] = useState<Sent[]>([]);

    useEffect(() => {
      const read = async () => {
        const answer = await fetch('/control/journal');
        setJournal(((await answer.json()) as Sent[]).slice(-SHOWN).reverse());
      };
      const timer = setInterval(() => void read().catch(() => setJournal([])), 2000);
      return () => clearInterval(timer);
    }, []);

    const spoil = (answer: Fault['answer'] | undefined) =>
      void fetch('/control/faults', {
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
        <ol className="journal" aria-label="What the app sent">
          {journal.map(({ at, method, path: sent, status }) => (
            <li key={at + sent}>
              <b className={status >= 200 && status < 300 ? 'good' : 'bad'}>{status || '—'}</b>{' '}
              {method} {sent.replace(/^\/(pre)?production/, '')}
            </li>
          ))}
        </ol>
      </>
    );
  },
};
