import { enumerable } from './choices';
import { countries } from './countries';
import { general } from './general';
import { permissions } from './permissions';
import { time } from './time';

/** Every text of the app. It stands in for what another language lacks, and its form is the form of all. */
export const en = {
  ...general,
  ...time,
  ...permissions,
  country: countries,
  enumerable,
} as const;
