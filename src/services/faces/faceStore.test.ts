// @vitest-environment jsdom
import { Blob } from 'node:buffer';
import { expect, test, vi } from 'vitest';
import { request } from '@/app/net/request';
import { toPng } from '../../../sim/bitmaps/formats';
import { thePhone } from '../../../sim/testing/phone';
import { wfDownload } from './faceStore';

// That of a test's document can't be read.
vi.stubGlobal('Blob', Blob);

test.each([
  ['https://faces.example/a.b/face.JPG?size=2.5', 'jpg'],
  ['http://faces.example/face.webp', 'webp'],
  ['https://faces.example/face?name=a.gif', 'png'],
  ['https://faces.example/face./../../rivanta.db', 'png'],
  ['file:///data/rivanta.png', undefined],
  [undefined, undefined],
])('the picture at %s is downloaded as %s', async (image, ending) => {
  const get = vi.spyOn(request, 'get').mockResolvedValue({ code: 200, body: { image } });
  vi.spyOn(request, 'put').mockResolvedValue({ code: 204 });
  const picture = toPng({ width: 1, height: 1, pixels: new Uint8Array(4) });
  globalThis.fetch = async () => new Response(picture);
  const [onDone, onFail] = [vi.fn(), vi.fn()];

  await wfDownload('a/b?', onDone, onFail);
  expect(get.mock.lastCall?.[0]).toBe('/v2/watchfaces/a%2Fb%3F');
  expect(ending ? onDone : onFail).toHaveBeenCalledOnce();
  const endings = [...thePhone().disk.files.keys()].flatMap(
    (name) => /^watchface-\d+\.(.*)/.exec(name)?.[1] ?? [],
  );
  expect(endings).toEqual(ending ? [ending] : []);
});
