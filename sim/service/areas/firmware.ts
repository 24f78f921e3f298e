import type { FirmwareEntry } from '@/app/store/types/WearableDevice';
import type { Site } from '../Site';

/** The newest firmware of each product that has one. */
export const area = (site: Site) => {
  const latest = new Map<string, Omit<FirmwareEntry, 'product' | 'url'>[]>([
    [
      'Corvik3',
      [
        {
          item: 'MTK',
          version: '1.10.1',
          md5: '0f343b0931126a20f133d67c2b018a3b',
          versionTxt: '1.10.1',
        },
      ],
    ],
  ]);

  site.paths.get('/v2/firmwares/:product/versions/last', (context) => {
    site.account(context);
    const product = context.req.param('product');
    const entries = latest.get(product);
    if (!entries) return context.body(null, 204);
    const folder = `${new URL(context.req.url).origin}/${site.name}/firmwares/${product}`;
    return context.json({
      globalUrl: `${folder}.zip`,
      firmwares: entries.map((entry) => ({ ...entry, product, url: `${folder}/${entry.item}` })),
    });
  });

  return { latest };
};
