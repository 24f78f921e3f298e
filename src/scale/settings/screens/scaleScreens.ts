import type { KeptKey } from '@/app/config/storageKeys';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { stateStore } from '@/app/store/stateStore';
import { getScaleSettings, saveScaleSettings } from '@/scale/services/client';
import { bodyOf } from '@/scale/services/records';
import { aboutScale, currentMac } from '@/scale/services/state/aboutScale';

/** Of each scale, with its address. Older versions had one record for all. */
const KEY = 'TARVEL_UI_CUSTOMIZE_YOUR_SCALE';
const keyOf = (mac: string | undefined) => `${KEY} ${mac}` as const;

/** In the order in which the scale shows them. The weight is always shown, so the service has no key for it. */
export const features = [
  { name: 'weight', title: 'settingsLabel.weight', key: undefined },
  { name: 'weightTrend', title: 'weightTrend', key: 'trend' },
  { name: 'alias', title: 'alias', key: 'pseudonym' },
  { name: 'BMI', title: 'BMI', key: 'bmi' },
  { name: 'muscleMass', title: 'MuscleMass', key: 'sinew' },
  { name: 'fatMass', title: 'FatMass', key: 'bodyfat' },
  { name: 'boneMess', title: 'BoneMass', key: 'bone' },
  { name: 'water', title: 'Bodywater', key: 'water' },
  { name: 'heartRate', title: 'HeartRate', key: 'heartrate' },
  { name: 'weather', title: 'Weather', key: 'weather' },
] as const;

type Feature = (typeof features)[number];

/** 1 for a screen that is shown, else 0. */
export type CheckboxStates = Record<Feature['name'], number>;

const statesBy = (isShown: (feature: Feature) => boolean) =>
  Object.fromEntries(features.map((one) => [one.name, Number(isShown(one))])) as CheckboxStates;

const initCheckboxStates = () => statesBy(() => true);

/** What the service last took for the current scale from this account on this phone. */
export function cachedStates(): CheckboxStates {
  const state = stateStore.getState();
  const { account_id: id } = state.account;
  const under = (key: KeptKey) => GlobalStatusCacheORM.GSCFindMore(id, [key]).first?.valueStr;
  const stored = under(keyOf(currentMac(state))) ?? under(KEY);
  return stored ? (JSON.parse(stored) as CheckboxStates) : initCheckboxStates();
}

/** Answers nothing when the read fails. */
export const fetchScaleSettingsFromServer = () =>
  aboutScale(async (_, { accountId, mac }) => {
    const answer = await getScaleSettings(accountId, mac);
    if (answer.code === 204) return initCheckboxStates();
    const shown = bodyOf(answer);
    return shown && statesBy(({ key }) => !key || shown[key] === true);
  });

/** Answers whether the service took them. */
export const syncScaleSettingsToServer = (states: CheckboxStates) =>
  aboutScale(async (_, { accountId, mac }) => {
    const body = Object.fromEntries(
      features.flatMap(({ name, key }) => (key ? [[key, states[name] === 1]] : [])),
    );
    if ((await saveScaleSettings(accountId, mac, body)).code !== 204) return false;
    GlobalStatusCacheORM.GSCUpdate({
      appId: accountId,
      key: keyOf(mac),
      valueStr: JSON.stringify(states),
    });
    GlobalStatusCacheORM.GSCDeleteAll(accountId, KEY);
    return true;
  });
