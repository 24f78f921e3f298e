import { request, type RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import type { Grant } from '../generateAuthToken';

const { loading } = AppActions;

/** A path of the account service. Ids and addresses may hold any character. */
export const accountPath = (idOrEmail: string, rest = ''): string =>
  `/v2/accounts/${encodeURIComponent(idOrEmail)}${rest}`;

/** 200 is a token set, 409 an account that exists, 400 a person whom the sign-in service doesn't know. */
export const createAccount = (body: Grant): Promise<RequestResult> =>
  request.post(`/v2/accounts?grant_type=${body.grant_type}`, { body, loading });

/** Who the access token belongs to. */
export const getAuthTokenData = (): Promise<RequestResult> =>
  request.get('/v2/accounts/whoami', { needToken: true });

export const getAccountData = (id: string): Promise<RequestResult> =>
  request.get(accountPath(id), { needToken: true });

/** 204 means deleted. */
export const deleteAccount = (id: string): Promise<RequestResult> =>
  request.del(accountPath(id), { needToken: true, loading });

// An agreed name without a caller here.
export const getAccountEmail = (id: string): Promise<RequestResult> =>
  request.get(accountPath(id, '/email'), { needToken: true });

/** 204 means changed, 409 that the address belongs to another account. */
export const changeAccountEmail = (id: string, body: { email: string }): Promise<RequestResult> =>
  request.put(accountPath(id, '/email'), { body, needToken: true });

export const changeAccountPassword = (
  id: string,
  body: { oldPassword: string; newPassword: string },
): Promise<RequestResult> =>
  request.put(accountPath(id, '/password'), { body, needToken: true, loading });

// An agreed name without a caller here.
export const checkEmailAvailability = (email: string): Promise<RequestResult> =>
  request.get(accountPath(email, '/available'));

/** Answers whether its owner has confirmed the address, as `confirmed`. */
export const checkEmailConfirmation = (email: string): Promise<RequestResult> =>
  request.get(accountPath(email, '/confirmed'), { needToken: true });

/** 204 means that the mail was sent. */
export const emailConfirmationRequest = (body: { email: string }): Promise<RequestResult> =>
  request.post('/v2/accounts/email-confirmation-request', { body, needToken: true });

/** 204 means that the mail was sent. */
export const passwordResetRequest = (body: { email: string }): Promise<RequestResult> =>
  request.post('/v2/accounts/password-reset-request', { body, loading });
