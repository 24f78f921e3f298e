/*
 * Serves a small watch-face store: an HTML page, the PNG pictures, a token renewal, and the JSON
 * calls with which the app looks a face up and reports on it. The faces are made once per process
 * from the motifs, while the download and share counts belong to the site that the area is opened
 * for. The app's PUT requests raise those counts, and the page shows them the next time it is
 * rendered.
 */
import { motifs, painted, type Motif } from '../../bitmaps/motifs';
import { refusal, type Site } from '../Site';
import { storePage } from '../watchFaces/storePage';

/**
 * An id is 41 plus the motif's place, so the first face is "41" and the third "43". A motif put in
 * between shifts the ids after it.
 */
const faces = Object.entries<Motif>(motifs).map(([name, motif], at) => {
  // Painted at the first request and then kept, so both picture paths and all sites share one
  // array.
  let file: Uint8Array<ArrayBuffer> | undefined;
  return { id: String(41 + at), name, picture: () => (file ??= painted(motif, 480)) };
});

/** The watch-face store: its page, its pictures, and what the app asks and tells of a face. */
export const area = (site: Site) => {
  const counts = new Map(faces.map(({ id }) => [id, { download: 0, share: 0 }]));
  const faceOf = (id: string) => {
    const face = faces.find((each) => each.id === id);
    if (!face) throw refusal(404, 'There is no such face');
    return face;
  };
  const rootOf = (url: string) => `${new URL(url).origin}/${site.name}`;

  site.paths.get('/web/watchfaces/v2/mobile/index.html', (context) => {
    const { token = '', refresh_token: refreshToken = '' } = context.req.query();
    if (!site.holder(token, 'access')) throw refusal(401, 'A valid access token is needed');
    const listed = faces.map(({ id, name }) => ({ id, name, ...counts.get(id) }));
    return context.html(storePage(rootOf(context.req.url), listed, refreshToken));
  });

  // The page's own paths, so that a spoiled picture is the one that the app downloads.
  for (const folder of ['web/faces', 'facepictures'])
    site.paths.get(`/${folder}/:file`, (context) => {
      // The ending is optional: "43.png" and "43" find the same face.
      const face = faceOf(context.req.param('file').replace(/\.png$/, ''));
      return context.body(face.picture(), 200, { 'Content-Type': 'image/png' });
    });

  site.paths.post('/web/watchfaces/renew', async (context) => {
    const tokens = site.renew(await context.req.text());
    if (!tokens) throw refusal(401, 'The refresh token has ended');
    return context.json(tokens);
  });

  site.paths.get('/v2/watchfaces/:id', (context) => {
    site.account(context);
    const { id, name } = faceOf(context.req.param('id'));
    return context.json({ id, name, image: `${rootOf(context.req.url)}/facepictures/${id}.png` });
  });

  for (const deed of ['download', 'share'] as const)
    site.paths.put(`/v2/watchfaces/:id/${deed}`, (context) => {
      site.account(context);
      const count = counts.get(faceOf(context.req.param('id')).id);
      // The entry is there whenever `faceOf` returns, as `counts` was filled from the same faces;
      // the check satisfies the type of `get`.
      if (count) count[deed] += 1;
      return context.body(null, 204);
    });

  return { counts };
};
