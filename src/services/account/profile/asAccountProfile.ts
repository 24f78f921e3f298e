import type { SignUpProfile } from '@/app/store/types/cache';
import { convertDateFromArray } from '@/app/utils/dates/parts';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { convertHeightUnit, convertWeightUnit } from '@/app/utils/units/systems';
import type { AccountProfile } from '../client/AccountProfile';

/** What was entered, as the account service takes it. Its nickname for someone is their first name. */
export function asAccountProfile(entered: Partial<SignUpProfile>): Partial<AccountProfile> {
  const { firstName, lastName, country, gender, dateOfBirth } = entered;
  const { height, heightUnit, weight, weightUnit } = entered;
  return {
    firstname: firstName,
    lastname: lastName,
    nickname: firstName,
    country,
    gender,
    height: height && numToFloat(height, 1),
    heightUnit: heightUnit && convertHeightUnit(heightUnit),
    weight: weight && numToFloat(weight, 1),
    weightUnit: weightUnit && convertWeightUnit(weightUnit),
    dateOfBirth: dateOfBirth && convertDateFromArray(dateOfBirth),
  };
}
