/*
 * Tells which firmware is the newest for a product and streams the package that holds it. Both
 * routes look the parts up in `latest` through `partsOf`, which refuses an unknown product with
 * 404. The map is returned to the caller, and an entry replaced there counts from the next request
 * on.
 */
import { setTimeout as later } from 'node:timers/promises';
import { stream } from 'hono/streaming';
import { newest } from '../firmwares/newest';
import { fileOf, md5Of, packageOf } from '../firmwares/packageOf';
import { refusal, type Site } from '../Site';

const CHUNKS = 25;
const BETWEEN_CHUNKS = 80;

/** The newest firmware of each product, and the packages that it comes in. */
export const area = (site: Site) => {
  const latest = new Map(Object.entries(newest));
  const partsOf = (product = '') => {
    const parts = latest.get(product);
    if (!parts) throw refusal(404, `There is no firmware for ${product}`);
    return parts;
  };

  site.paths.get('/v2/firmwares/:product/versions/last', (context) => {
    site.account(context);
    const product = context.req.param('product');
    const folder = `${new URL(context.req.url).origin}/${site.name}/firmwares/${product}`;
    const firmwares = partsOf(product).map((part) => {
      const { name, content } = fileOf(product, part);
      const { item, version, versionTxt, build } = part;
      const url = `${folder}/${name}`;
      // A build named in the part goes out as it is, and the sum over the content is only worked
      // out without one.
      return { item, product, version, url, md5: build ?? md5Of(content), versionTxt };
    });
    return context.json({ globalUrl: `${folder}.zip`, firmwares });
  });

  // It takes its time, so that there is progress to see.
  site.paths.get('/firmwares/:file{.+\\.zip}', (context) => {
    const product = context.req.param('file').replace(/\.zip$/, '');
    // The package is made before streaming starts, so an unknown product still gets a plain 404
    // and the length is known for its header.
    const content = packageOf(product, partsOf(product));
    context.header('Content-Type', 'application/zip');
    context.header('Content-Length', String(content.length));
    return stream(context, async (out) => {
      // Rounding up keeps it to 25 chunks at most: 1,010 bytes make 24 chunks of 41 and a last one
      // of 26. Empty content never enters the loop, where a step of 0 would not end.
      const size = Math.ceil(content.length / CHUNKS);
      for (let at = 0; at < content.length && !out.aborted; at += size) {
        await out.write(content.subarray(at, at + size));
        await later(BETWEEN_CHUNKS);
      }
    });
  });

  return { latest };
};
