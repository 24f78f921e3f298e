/*
 * Opens the app's SQLite file from the phone's disk and turns the newest rows of one kind into
 * text by time. Sleep is read from tables of its own, the other kinds from one shared table by
 * their number.
 */
import type { SleepState } from '@/app/config/SleepState';
import type { Kind } from '../../devices/Counted';
import type { Phone } from '../../phone/Phone';
import { sqlite } from '../../phone/sqlite';
import { stateNames } from '../../service/tracking/stateNames';
import { types, type Station } from './Station';

const FILE = 'rivanta.db';

const samples = `select milliseconds, value from ActivityHistoryV2
  where appId = ? and dataType = ? order by milliseconds desc limit ?`;
/**
 * The limit counts the rows of both tables together, newest first.
 */
const states = `select date, state from
  (select * from SleepHistory union all select * from SleepDashel)
  where appId = ? order by date desc limit ?`;

/** What the app's database has of an account, as it was last written down. */
export async function inPhone(
  { disk }: Phone,
  account: string,
  kind: Kind,
  count: number,
): Promise<Station> {
  const bytes = disk.files.get(FILE);
  // Without a file there is nothing to query, so SQLite is not even loaded.
  if (!bytes) return new Map();
  const { Database } = await sqlite();
  const database = new Database(bytes);
  try {
    const isSleep = kind === 'sleep';
    // There is no result when no row matches; the map is then empty.
    const [found] = isSleep
      ? database.exec(states, [account, count])
      : database.exec(samples, [account, types[kind].id, count]);
    return new Map(
      found?.values.map(([time, value]) => [
        Number(time),
        isSleep ? stateNames[value as SleepState] : `${value}`,
      ]),
    );
  } finally {
    // This also runs when a query throws, as it does while a table does not exist.
    database.close();
  }
}
