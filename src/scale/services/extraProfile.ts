import { request, type RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';

/** A person as the scale knows them. */
export interface ScaleExtraProfile {
  /** Two to five capital letters, shown on the scale. */
  pseudonym: string;
  goalWeight: number;
  goalWeightUnit: 'KG' | 'LB';
  /** LOSE, GAIN or MAINTAIN. */
  goalWeightType: string;
}

const put = (accountId: string, part: string, body: object, withIndicator = false) =>
  request.put(`/v2/tarvel/${encodeURIComponent(accountId)}/profile${part}`, {
    body,
    needToken: true,
    loading: withIndicator ? AppActions.loading : null,
  });

// Of each change, 204 means that the service took it.

export const updateTarvelExtraProfile = (
  accountId: string,
  profile: ScaleExtraProfile,
  withIndicator = false,
): Promise<RequestResult> => put(accountId, '', profile, withIndicator);

export const updateTarvelPseudonym = (
  accountId: string,
  body: Pick<ScaleExtraProfile, 'pseudonym'>,
  withIndicator = false,
): Promise<RequestResult> => put(accountId, '/pseudonym', body, withIndicator);

export const updateTarvelGoalWeight = (
  accountId: string,
  body: Pick<ScaleExtraProfile, 'goalWeight' | 'goalWeightUnit'>,
): Promise<RequestResult> => put(accountId, '/goalWeight', body);

export const updateTarvelGoalWeightType = (
  accountId: string,
  body: Pick<ScaleExtraProfile, 'goalWeightType'>,
): Promise<RequestResult> => put(accountId, '/goalWeightType', body);
