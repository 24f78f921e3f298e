import type { Site } from '../Site';

/** The store's public site, where people publish their faces. */
export const area = ({ paths }: Site): void => {
  paths.get('/faces', (context) => context.html('<h1>Publish your watch face</h1>'));
};
