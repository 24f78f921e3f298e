import type { Site } from '../Site';

/** The page that a public network shows in place of whatever was asked for. */
export const area = ({ paths }: Site): void => {
  paths.get('/hotspot', (context) => context.html('<h1>Welcome</h1><p>Sign in to go online.</p>'));
};
