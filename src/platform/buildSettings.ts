import Constants from 'expo-constants';
import type { BuildSettings } from './phonePort';

/** Comes with the build: `app.config.ts` takes it from the environment. */
export const buildSettings = (): BuildSettings => Constants.expoConfig?.extra as BuildSettings;
