import { verdictOf, verdictOfAll, type Verdict } from '@/app/net/verdict';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { convertWeightUnit } from '@/app/utils/units/systems';
import {
  updateTarvelExtraProfile,
  updateTarvelGoalWeight,
  updateTarvelGoalWeightType,
  updateTarvelPseudonym,
} from '@/scale/services/client';
import { goalSystem } from '@/scale/services/records';

/** Sends what a sign-up entered for the scale. */
export const sendScaleProfile = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (_, getState) => {
    const { account, iot } = getState();
    const { account_id: accountId } = account;
    const { extraProfile } = iot.tarvel;
    const { goalWeight, goalWeightType, goalWeightUnit: system, pseudonym } = extraProfile;
    const goalWeightUnit = convertWeightUnit(goalSystem(system));
    const goal = { goalWeight, goalWeightUnit } as const;
    const answers = [];
    if (goalWeight && pseudonym)
      answers.push(updateTarvelExtraProfile(accountId, { ...goal, goalWeightType, pseudonym }));
    else if (goalWeight)
      answers.push(
        updateTarvelGoalWeight(accountId, goal),
        updateTarvelGoalWeightType(accountId, { goalWeightType }),
      );
    else if (pseudonym) answers.push(updateTarvelPseudonym(accountId, { pseudonym }));
    const verdict = verdictOfAll((await Promise.all(answers)).map((answer) => verdictOf(answer)));
    return extraProfile === getState().iot.tarvel.extraProfile ? verdict : 'later';
  });
