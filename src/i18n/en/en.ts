import { cities } from '../cities/cities';
import { account } from './account';
import { bottle } from './bottle';
import { calibration } from './calibration';
import { enumerable } from './choices';
import { countries } from './countries';
import { dashboard } from './dashboard';
import { earbuds } from './earbuds';
import { firmware } from './firmware';
import { general } from './general';
import { migration } from './migration';
import { onboarding } from './onboarding';
import { pairing } from './pairing';
import permissions from './permissions.json';
import { reminders } from './reminders';
import { scale } from './scale';
import { scaleGuide } from './scaleGuide';
import { scaleHelp } from './scaleHelp';
import { scaleSetup } from './scaleSetup';
import { settings } from './settings';
import { time } from './time';
import { watchButtons } from './watchButtons';
import { watchFaces } from './watchFaces';
import { watchFaceStore } from './watchFaceStore';

const texts = {
  // Without a prototype engines keep it as a table at once, and don't reshape it for each of its keys.
  __proto__: null,
  ...general,
  ...time,
  ...onboarding,
  ...account,
  ...migration,
  ...pairing,
  ...calibration,
  ...firmware,
  ...dashboard,
  ...reminders,
  ...settings,
  ...watchButtons,
  ...watchFaces,
  ...watchFaceStore,
  ...earbuds,
  ...scaleSetup,
  ...scaleHelp,
  ...scale,
  ...scaleGuide,
  ...bottle,
  ...permissions,
  country: countries,
  enumerable,
  cities,
};

/** Every text of the app. It stands in for what another language lacks, and its form is the form of all. */
export const en: Omit<typeof texts, '__proto__'> = texts;
