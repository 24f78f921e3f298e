import type { UnknownAction } from '@reduxjs/toolkit';
import type { DateType } from '@/app/config/activityTypes';

/** Neither reads nor keeps answers. */
export const NO_CACHE = -1;
/** A kept answer serves until a writer of history invalidates it. */
export const RELY_CACHE = 0;

/** The period that a kept answer covers, and which history invalidates it. */
export interface CachedPeriod {
  type: 'homeAct' | 'homeSleep';
  period: Date;
  dateType: DateType;
}

/** Whose token goes with a request: that of whoever is signed in, or only of the account with this id. */
export type Account = boolean | string;

export interface RequestOptions {
  /** Laid over the headers that every request has. */
  headers?: Record<string, string>;
  /** The query of a GET or DELETE, the content of a POST or PUT. */
  body?: object;
  /** Shown in the request log; not sent. */
  params?: object;
  /** Sends the access token, renewed first when it is due. Once the account has left, nothing is sent. */
  needToken?: Account;
  /** Dispatched with 1 when the request starts and with -1 when it ends. */
  loading?: ((count: number) => UnknownAction) | null;
  /** Time limit of the transfer, in ms. */
  timeout?: number;
  /** Of a GET: `NO_CACHE`, `RELY_CACHE`, or for how many ms a kept answer serves. */
  cache?: number;
  /** When the transfer fails, a kept answer serves whatever its age. */
  expiredOrigin?: boolean;
  /** Every GET with a cache policy names it. */
  extraCacheField?: CachedPeriod;
  /** The request fails when `status` is true at its end. */
  cancel?: { status: boolean };
}

export interface RequestResult {
  /** The HTTP status; 514 after the time limit, 512 without a network, 599 for an answer that can't be read. */
  code: number;
  /** The parsed JSON, or the text of any other answer. Read it with `fieldsOf`: it may be anything. */
  body?: unknown;
  /** Why the transfer failed. */
  message?: string;
}
