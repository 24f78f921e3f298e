/*
 * Checks `keyValue` against a simulated phone whose disk can be full or refuse a change. Reads
 * must give the newest text at once, and the disk must catch up once it takes texts again.
 */
import { expect, test, vi } from 'vitest';
import { thePhone } from '../../../sim/testing/phone';
import { keyValue } from './keyValue';

type Operation = (key: string, text?: string) => unknown;

const write = (text: string, key = 'key') => keyValue.setItem(key, text);
const remove = () => keyValue.removeItem('key');
/**
 * Sets the flag before its promise is returned, so the steps after it already meet the changed
 * disk.
 */
const disk = (isFull: boolean) => async () => void (thePhone().disk.isFull = isFull);
const [fill, makeRoom] = [disk(true), disk(false)];
const other = () => write('', 'other');
const module = () => thePhone().module<Record<'setItem' | 'removeItem', Operation>>('KeyValue');
const breakRemoval = async () =>
  void vi.spyOn(module(), 'removeItem').mockRejectedValueOnce(new Error('Busy'));

test.each<[string, (() => Promise<void>)[], string | null]>([
  ['one text after the other', [() => write('a'), () => write('b'), () => write('a')], 'a'],
  ['a text without room', [fill, () => write('new')], 'new'],
  ['the newer of two texts without room', [fill, () => write('a'), () => write('new')], 'new'],
  [
    'a text that comes back without room',
    [() => write('a'), () => write('b'), fill, () => write('a')],
    'a',
  ],
  [
    'a text that finds room after an older one found none',
    [fill, () => write('a'), makeRoom, () => write('b')],
    'b',
  ],
  ['a removal after a text without room', [fill, () => write('a'), remove], null],
  ['a removal that the phone refuses', [breakRemoval, remove], null],
])('%s holds now, and at the next start if there was room', async (_, steps, expected) => {
  // An older text on the disk shows whether a removal or a new text really got there.
  await write('old');
  // Nobody waits for one write before the next.
  await Promise.all(steps.map((step) => step()));
  expect(await keyValue.getItem('key')).toBe(expected);
  await makeRoom();
  await vi.waitFor(async () => {
    // Refused changes are tried again only after another text was taken, so each round writes one
    // under a different key.
    await other();
    expect(thePhone().disk.texts.get('key') ?? null).toBe(expected);
  });
});

test('a text that never fits is tried ever more rarely, and holds until the app ends', async () => {
  const { setItem } = module();
  const tries = vi.spyOn(module(), 'setItem').mockImplementation((key, text) => {
    if (key === 'key') throw new Error('The row is too big');
    return setItem(key, text);
  });
  await write('long');
  for (let times = 0; times < 20; times++) await other();
  // The pause doubles after each refusal: one try at the first write, then after 1, 3, 7 and 15
  // other texts. The next would come after 31, beyond the 20 written here.
  expect(tries.mock.calls.filter(([key]) => key === 'key')).toHaveLength(5);
  expect(await keyValue.getItem('key')).toBe('long');
});
