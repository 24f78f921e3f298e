import type { UnknownAction } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY, DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { RELY_CACHE, type RequestOptions } from '@/app/net/request';
import type { CachedPeriod } from '@/app/net/RequestOptions';
import { needUpdateBle, type Period } from './needUpdateBle';

// Agreed names without a caller here, all that follows.

/** The end of a path that asks for a period by its last day and its length, as "2024-02-29/29d". */
export function generateUrlByDate(period: Period, kind: DateType): string {
  const first = dayjs(period[0]);
  const days = first.daysInMonth();
  if (kind === DATETYPE.MONTH) return `${first.format(DATE_FORMAT_MONTH)}-${days}/${days}d`;
  const last = kind === DATETYPE.WEEK ? period.at(-1) : period[0];
  return `${dayjs(last).format(DATE_FORMAT_DAY)}/${kind}`;
}

/** Makes the options for requests of periods, whose kept answers serve until new samples change them. */
export function createReqOptionalFn(
  loading: (count: number) => UnknownAction,
  type: CachedPeriod['type'],
) {
  let last = { status: false };
  /** With `cancels`, the request before is given up. */
  return (period: Period, kind: DateType, cancels = false): RequestOptions => {
    if (cancels) {
      last.status = true;
      last = { status: false };
    }
    return {
      loading,
      cache: needUpdateBle(period, kind) ? 1 : RELY_CACHE,
      expiredOrigin: true,
      extraCacheField: { type, period: dayjs(period[0]).toDate(), dateType: kind },
      ...(cancels && { cancel: last }),
    };
  };
}
