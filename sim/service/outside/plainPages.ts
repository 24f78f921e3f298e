import { html } from 'hono/html';
import type { Site } from '../Site';

/** By a part of the path; the first that fits. */
const titles: [part: RegExp, title: string][] = [
  [/guide|FUG/, 'User guide'],
  [/oryneoftwareAppDownload/, 'Oryne update tool'],
  [/general-terms/, 'General terms'],
  [/privacy-policy/, 'Privacy policy'],
  [/requests\/new/, 'Submit a request'],
  [/\/hc\//, 'Help centre'],
];

/** The maker's website, its files and its support desk, as far as links lead there: each page says what it stands for. */
export const area = ({ paths }: Site): void => {
  paths.on(
    'GET',
    ['/maker/*', '/files/*', '/support/*', '/earbuds/oryneoftwareAppDownload'],
    (context) => {
      const { path } = context.req;
      const title = titles.find(([part]) => part.test(path))?.[1] ?? 'Quillmor';
      return context.html(
        html`<!doctype html>
          <meta charset="utf-8" />
          <title>${title}</title>
          <body style="max-width: 36em; margin: 4em auto; padding: 0 1em; font: 17px/1.5 system-ui">
            <h1>${title}</h1>
            <p>This page stands in for <code>${path.replace('/outside', '')}</code>.</p>
          </body>`,
      );
    },
  );
};
