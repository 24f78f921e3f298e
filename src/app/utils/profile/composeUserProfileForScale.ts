import { AppConstants } from '@/app/config/AppConstants';
import { cacheStart } from '@/app/store/slices/cache';
import { stateStore } from '@/app/store/stateStore';
import { convertDateFormat } from '../dates/parts';
import { convertValueByUnit, UNIT_TYPE } from '../units/conversion';
import { isMale } from './isMale';

/** The user as the scale takes them. It computes with these values, so the profile must be complete. */
export function composeUserProfileForScale() {
  const { local, account, iot } = stateStore.getState();
  const { gender, height, heightUnit, weight, weightUnit, dateOfBirth } = local.profile;
  return {
    accountId: account.account_id,
    isMale: isMale(gender),
    height: convertValueByUnit({
      value: height,
      type: UNIT_TYPE.LENGTH,
      needFloat: false,
      preunit: heightUnit,
    }),
    weight: convertValueByUnit({
      value: weight,
      type: UNIT_TYPE.QUALITY,
      needFloat: false,
      preunit: weightUnit,
    }),
    // Without a date it would compute for a newborn: it is told the one that the sign-up begins with.
    birthday: convertDateFormat(
      dateOfBirth.length > 0 ? dateOfBirth : cacheStart().profile.dateOfBirth,
    ),
    pseudonym: iot.tarvel.extraProfile.pseudonym || AppConstants.defaultPseudonym,
  };
}
