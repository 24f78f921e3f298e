/*
 * Launches the app under a key that `scripts/checkProjects.mjs` reads from this call by pattern,
 * so it stays a single-quoted literal.
 */
import { start } from '@/root/start';
import { launch } from '@/platform/lifecycle/launch';

launch('dashel2', start);
