/*
 * Fetches an account's samples of one kind and keys their values, as text, by parsed time; of two
 * with the same time the later stays.
 */
import type { Kind } from '../../devices/Counted';
import { types, type Station } from './Station';

/** What the service has of an account. */
export async function atService(account: string, kind: Kind): Promise<Station> {
  const answer = await fetch(`/control/samples/${account}/${types[kind].type}`);
  const samples = (await answer.json()) as { datetime: string; value: unknown }[];
  return new Map(samples.map(({ datetime, value }) => [Date.parse(datetime), `${value}`]));
}
