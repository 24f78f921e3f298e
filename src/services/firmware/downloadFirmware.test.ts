/*
 * Runs `downloadFirmware` against small packages made here and against the simulated service. The
 * first tests settle which packages pass the check of their contents, the next what happens when
 * the service answers with something else, and the last that a silent transfer ends. A package
 * that passes lies on the phone's disk at the path that is answered.
 */
import { zipSync } from 'fflate';
import { beforeEach, expect, it, vi } from 'vitest';
import type { Fault } from '../../../sim/service/faults';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { downloadFirmware } from './downloadFirmware';
import { asLink, checksum, compressed } from './testing/smallPackage';

const service = await serviceOfTheFile();
beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
});

/**
 * Announces a single file, `MTK.bin` with the checksum of the small package, unless a test says
 * otherwise.
 */
const offer = (globalUrl: string, md5 = checksum, file = 'MTK.bin') => ({
  globalUrl,
  firmwares: [
    {
      item: 'MTK',
      product: 'Tamsa',
      version: '1.10.1',
      url: `https://files.example/tamsa/${file}`,
      md5,
      versionTxt: '1.10.1',
    },
  ],
});
const fetched = (...args: Parameters<typeof offer>) =>
  downloadFirmware(offer(...args), () => {}, new AbortController().signal);

/** A package that holds the file as it is, with another one; a byte of it may have changed on the way. */
function stored(path: string, isDamaged = false): string {
  const files = { [path]: new Uint8Array(200), 'notes.txt': Uint8Array.of(1, 2, 3) };
  // Level 0 stores the files uncompressed. The header of the first takes 30 bytes and its name
  // `MTK.bin` 7, so its 200 bytes begin at 37, and byte 100 of the package lies inside them.
  // Changing it leaves the structure whole but no longer fits the stored CRC.
  const bytes = zipSync(files, { level: 0 });
  if (isDamaged) bytes[100] = 1;
  return asLink(btoa(String.fromCharCode(...bytes)));
}

// A checksum counts only if it is 32 hexadecimal digits and belongs to a file of the same name,
// whatever its folder. So `5.7` is not compared, and the wrong checksum of `other.bin` says
// nothing about `MTK.bin`.
it.each<[string, Parameters<typeof offer>]>([
  ['several files, one in a folder', [stored('v2/MTK.bin'), '5.7']],
  ['the announced file', [asLink(compressed)]],
  ['a checksum in large letters', [asLink(compressed), checksum.toUpperCase()]],
  ['a build number in its place', [asLink(compressed), '5.7']],
  ['a file of which nothing was announced', [asLink(compressed), 'f'.repeat(32), 'other.bin']],
])('a whole package is kept: %s', async (_, args) => {
  const path = await fetched(...args);
  expect(thePhone().disk.files.get(path)?.length).toBeGreaterThan(100);
});

it.each<[string, Parameters<typeof offer>]>([
  ['another file than was announced', [asLink(compressed), 'f'.repeat(32)]],
  ['another file in a folder', [stored('v2/MTK.bin')]],
  ['a damaged file that has only a build number', [stored('MTK.bin', true), '5.7']],
  ['a package that breaks off', [asLink(compressed.slice(0, 120))]],
  ['no package at all', [asLink(btoa('<html>Please sign in</html>'))]],
])('%s is refused', async (_, args) => {
  await expect(fetched(...args)).rejects.toThrow();
});

it.each<[string, Fault['answer'] | undefined, boolean]>([
  ['its package', undefined, true],
  ['a page that says it is not there', 404, false],
  ['a page that says so with success', 'text', false],
  ['the sign-in page of a public network', 'page', false],
  ['nothing', 'none', false],
])('of the service comes %s', async (_, answer, isKept) => {
  const address = `${service.address}/production/firmwares/Tamsa.zip`;
  if (answer !== undefined) service.faults.push({ path: '/firmwares/', answer });
  const told: number[] = [];
  const tell = (received: number, expected: number) => told.push(received / expected);
  const path = downloadFirmware(offer(address, ''), tell, new AbortController().signal);
  expect(await path.then(Boolean, () => false)).toBe(isKept);
  if (!isKept) return;
  expect(told.length).toBeGreaterThan(5);
  // Equal to its sorted copy, so the progress never goes back.
  expect(told).toEqual([...told].sort());
  expect(told.at(-1)).toBe(1);
});

it('a download of which nothing comes any more is given up', async () => {
  // With these timers faked, the 60 seconds of silence pass at once; 61 000 ms is just beyond
  // them.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const silent = vi.spyOn(globalThis, 'fetch').mockImplementation(
    (_, { signal } = {}) =>
      new Promise((_resolve, fail) => {
        signal?.addEventListener('abort', () => fail(new Error('It was given up')));
      }),
  );
  // The expectation is attached before the clock moves, or the rejection would come while nothing
  // handles it. Its text is that of the fake `fetch`, which shows that the abort got through to
  // the request.
  const refused = expect(fetched('https://files.example/x.zip')).rejects.toThrow('given up');
  await vi.advanceTimersByTimeAsync(61_000);
  await refused;
  silent.mockRestore();
  vi.useRealTimers();
});
