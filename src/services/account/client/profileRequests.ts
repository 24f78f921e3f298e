import { request, type RequestResult } from '@/app/net/request';
import { verdictOf } from '@/app/net/verdict';
import { AppActions } from '@/app/store/actions/AppActions';
import { pictureForm } from '@/platform/pictures/pictureForm';
import type { AccountProfile } from './AccountProfile';
import { accountPath } from './accountRequests';

const { loading } = AppActions;

const nothingToSend: RequestResult = { code: -1 };

type Field =
  | Exclude<keyof AccountProfile, 'dateOfBirth' | 'heightUnit' | 'weightUnit'>
  | 'date-of-birth'
  | 'timezone'
  | 'locale';

const put = (id: string, field: Field, body: object, withIndicator = false) =>
  request.put(accountPath(id, `/profile/${field}`), {
    body,
    needToken: true,
    loading: withIndicator ? loading : null,
  });

/** 200 is an `AccountProfile`, 204 means that the account has none yet. */
export const getAllProfiles = (id: string, withIndicator = true): Promise<RequestResult> =>
  request.get(accountPath(id, '/profile'), {
    needToken: true,
    loading: withIndicator ? loading : null,
  });

// Of each change, 204 means that the service took it.

export const changeFirstName = (id: string, body: { firstname: string }) =>
  put(id, 'firstname', body, true);

export const changeLastName = (id: string, body: { lastname: string }) =>
  put(id, 'lastname', body, true);

export const changeNickName = (id: string, body: { nickname: string }) => put(id, 'nickname', body);

export const changeProfileCountry = (id: string, body: { country: string }) =>
  put(id, 'country', body, true);

export const changeGender = (id: string, body: { gender: string }) => put(id, 'gender', body, true);

export const changeProfileDateOfBirth = (id: string, body: { dateOfBirth: string }) =>
  put(id, 'date-of-birth', body, true);

export const changeProfileTimezone = async (id: string, body: { timezone?: string }) =>
  body.timezone ? put(id, 'timezone', body) : nothingToSend;

export const changeProfileLocale = async (id: string, body: { locale?: string }) =>
  body.locale ? put(id, 'locale', body) : nothingToSend;

const measure =
  <Name extends 'height' | 'weight'>(name: Name) =>
  async (
    id: string,
    body: Partial<Pick<AccountProfile, Name | `${Name}Unit`>>,
    withIndicator = true,
  ): Promise<RequestResult> =>
    body[name] && body[`${name}Unit`] ? put(id, name, body, withIndicator) : nothingToSend;

export const changeProfileHeight = measure('height');
export const changeProfileWeight = measure('weight');

export async function changeProfileAvatar(
  id: string,
  { uri }: { uri: string },
): Promise<RequestResult> {
  return request.put(accountPath(id, '/profile/avatar'), {
    headers: { 'Content-Type': 'multipart/form-data' },
    body: await pictureForm(uri),
    needToken: true,
    loading,
  });
}

/**
 * Sends a whole profile at once, and of an incomplete one each value by itself. Answers what may still succeed before
 * what was refused, and 204 when all was taken.
 */
export async function updateProfiles(
  id: string,
  profile: Partial<AccountProfile>,
): Promise<RequestResult> {
  const { firstname, lastname, nickname, country, gender, dateOfBirth } = profile;
  const { height, heightUnit, weight, weightUnit } = profile;
  const texts = { firstname, lastname, nickname, country, gender };
  const rest = [height, heightUnit, weight, weightUnit, dateOfBirth];
  if ([...Object.values(texts), ...rest].every(Boolean))
    return request.put(accountPath(id, '/profile'), { body: profile, needToken: true });

  const changes: [Field, object][] = Object.entries(texts)
    .filter(([, value]) => value)
    .map(([name, value]) => [name as Field, { [name]: value }]);
  if (height && heightUnit) changes.push(['height', { height, heightUnit }]);
  if (weight && weightUnit) changes.push(['weight', { weight, weightUnit }]);
  if (dateOfBirth) changes.push(['date-of-birth', { dateOfBirth }]);
  const answers = await Promise.all(changes.map(([field, body]) => put(id, field, body)));
  const isLate = (answer: RequestResult) => verdictOf(answer) === 'later';
  const failed = answers.findLast(isLate) ?? answers.findLast(({ code }) => code !== 204);
  return failed ?? { code: 204 };
}
