import type { Database } from 'sql.js';
import type { PhonePort } from '@/platform/phonePort';
import type { Phone } from '../phone/Phone';
import { DATABASE } from '../phone/sqlite';
import { unfollowedFetch } from './followWork';

const never = new Promise<never>(() => {});
const { setImmediate } = globalThis;
const timers = { setTimeout, setInterval };

/** SQLite that hands over each database that is opened, and tells of each transaction once it is stored. */
async function watched(
  sqlite: ReturnType<PhonePort['sqlite']>,
  opened: (database: Database) => void,
  stored: () => void,
) {
  const engine = await sqlite;
  class Watched extends engine.Database {
    constructor(bytes?: ArrayLike<number> | null) {
      super(bytes);
      opened(this);
    }
    override prepare(statement: string) {
      const prepared = super.prepare(statement);
      const free = prepared.free.bind(prepared);
      if (statement === 'commit')
        prepared.free = () => {
          const isFreed = free();
          stored();
          return isFreed;
        };
      return prepared;
    }
  }
  return { ...engine, Database: Watched };
}

/**
 * Puts the phone under an app that can be closed in the middle of its work, as people and phones do: what it then waits for
 * never comes, its timers never end, and what it still writes is lost. The next app has to be loaded anew.
 *
 * `done` hears of each step after which it may be closed: a call that the phone answered, a transaction, an answer of the
 * service. What a watch has handed over is gone when the app ends before its code gets to run, and nobody can help that: a
 * call is done when the code that waited for its answer has had its turn.
 */
export function untilClosed(phone: Phone, done?: (step: string) => void) {
  let isOpen = true;
  let waiting = 0;
  let database: Database | undefined;
  const fetchOver = phone.network.over(unfollowedFetch);
  const { port } = phone;
  const tell = (step: string) => {
    if (isOpen) done?.(step);
  };
  /** Neither an answer nor a failure reaches an app that was closed meanwhile. */
  const whileOpen = <Answer>(work: () => Promise<Answer>): Promise<Answer> => {
    if (!isOpen) return never;
    waiting += 1;
    return work().finally(() => {
      waiting -= 1;
      return isOpen ? undefined : never;
    });
  };
  // A time limit would wake the closed app, and it would go on with the phone and the service of the next.
  for (const [name, start] of Object.entries(timers))
    Object.assign(globalThis, {
      [name]: (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
        start(() => isOpen && run(...args), ms),
    });
  globalThis.phone = {
    ...port,
    call: (module, operation, args) =>
      whileOpen(async () => {
        // Each answer comes in a turn of its own, so that the app can end between two.
        if (done) await new Promise((resolve) => setImmediate(resolve));
        if (!isOpen) return never;
        const tellLater = () => void setImmediate(tell, `${module}.${operation}`);
        return port.call(module, operation, args).finally(tellLater);
      }),
    writeBytes: (...args) => (isOpen ? port.writeBytes(...args) : undefined),
    sqlite: () =>
      watched(
        port.sqlite(),
        (opened) => (database = opened),
        () => tell('commit'),
      ),
  };
  /** The whole answer: its end may take longer to come than its begin. */
  const fetchWhole: typeof fetch = async (...args) => {
    const { status, headers, body } = await fetchOver(...args);
    const content = body && (await new Response(body).arrayBuffer());
    return new Response(content, { status, headers });
  };
  globalThis.fetch = (address, options) =>
    whileOpen(() =>
      fetchWhole(address, options).finally(() =>
        tell(`${options?.method ?? 'GET'} ${new URL(String(address)).pathname}`),
      ),
    );
  return {
    isOpen: () => isOpen,
    isWaiting: () => waiting > 0,
    close(): void {
      if (!isOpen) return;
      isOpen = false;
      // A phone's database writes at once.
      if (database) phone.disk.files.set(DATABASE, database.export());
      database?.close();
      Object.assign(globalThis, timers);
      phone.appEnded();
    },
  };
}
