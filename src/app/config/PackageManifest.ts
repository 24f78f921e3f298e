import { version } from '../../../package.json';

export const PackageManifest = { version };
