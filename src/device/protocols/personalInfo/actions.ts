import { METRIC } from '@/app/config/measurement';
import { cacheStart } from '@/app/store/slices/cache';
import { stateStore } from '@/app/store/stateStore';
import type { LocalProfile } from '@/app/store/types/local';
import { isMale } from '@/app/utils/profile/isMale';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { canActive } from '../../canActive';
import type { PersonalInfo } from '../../contract/clock';
import { quietly } from '../../quietly';
import { PersonalProtocol } from './PersonalProtocol';

const whole = { needFloat: false, unit: METRIC };

/** In place of what the profile doesn't tell stands what a sign-up begins with. */
function infoOf(profile: LocalProfile): PersonalInfo {
  const byDefault = cacheStart().profile;
  const { gender, height, heightUnit, weight, weightUnit, dateOfBirth } = profile;
  const [birthYear] = dateOfBirth[0] ? dateOfBirth : byDefault.dateOfBirth;
  const sized = height ? { height, heightUnit } : byDefault;
  const weighed = weight ? { weight, weightUnit } : byDefault;
  return {
    isMale: isMale(gender),
    age: new Date().getFullYear() - Number(birthYear) + 1,
    height: convertValueByUnit({
      ...whole,
      value: sized.height,
      preunit: sized.heightUnit,
      type: UNIT_TYPE.LENGTH,
    }),
    weight: convertValueByUnit({
      ...whole,
      value: weighed.weight,
      preunit: weighed.weightUnit,
      type: UNIT_TYPE.QUALITY,
    }),
  };
}

/** Whether the watch holds what it was told of the person, apart from what changes with time and with the unit. */
export async function knowsItsWearer(): Promise<boolean> {
  const { isMale, age, height } = infoOf(stateStore.getState().local.profile);
  const told = await PersonalProtocol.getPersonalInfo();
  const isClose = Math.max(Math.abs(told.height - height), Math.abs(told.age - age)) <= 1;
  return told.isMale === isMale && isClose;
}

/** Tells the watch whose steps it counts. */
export const setPersonalInfo = canActive(
  quietly(() => PersonalProtocol.setPersonalInfo(infoOf(stateStore.getState().local.profile))),
  'IPersonalProtocol',
);
