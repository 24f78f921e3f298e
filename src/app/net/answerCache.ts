import dayjs from 'dayjs';
import { md5 } from 'js-md5';
import { DATETYPE } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import type { Collection } from '@/app/db/Collection';
import { HttpCacheORM } from '../db/accessors/HttpCacheORM';
import { hash } from '@/app/utils/numbers/random';
import type { StoredRecord } from '@/app/db/schemas';
import { FileLogger } from '@/app/log/FileLogger';
import {
  RELY_CACHE,
  type CachedPeriod,
  type RequestOptions,
  type RequestResult,
} from './RequestOptions';

const DAY_MS = 86_400_000;

/** The options of a request whose answer may be kept. */
type CachePolicy = Pick<RequestOptions, 'expiredOrigin' | 'extraCacheField'> & { cache: number };

type Answers = Collection<'HttpCache'>;
type Answer = StoredRecord<'HttpCache'>;

/** Gives a kept answer while that is valid; else the one that `send` brings, which is kept in its place. */
export async function throughCache(
  address: string,
  options: CachePolicy,
  send: () => Promise<RequestResult>,
): Promise<RequestResult> {
  const md5Id = md5(address);
  const answers = await find(md5Id);
  const kept = answers?.first;
  if (kept && isValid(kept)) return serve(kept);

  const result = await send();
  if (result.code === 200) await keep(result, { md5Id, address, options, answers, before: kept });
  else if (options.expiredOrigin && answers?.first) return serve(answers.first);
  return result;
}

async function find(md5Id: string): Promise<Answers | undefined> {
  try {
    return await HttpCacheORM.findByAppIdAndUrl(md5Id);
  } catch (failure) {
    FileLogger.log('cacheResult - error', (failure as Error).message);
    return undefined;
  }
}

const isValid = ({ expired, createTime, resHash, reqHash }: Answer) =>
  (expired === RELY_CACHE || createTime + (expired ?? 0) > Date.now()) && resHash === reqHash;

function serve({ id, fetchNum, response }: Answer): RequestResult {
  try {
    HttpCacheORM.updateCache({ id, fetchNum: fetchNum + 1 });
  } catch {
    FileLogger.log('HttpCacheORM', '更新访问次数异常');
  }
  return JSON.parse(response) as RequestResult;
}

interface Kept {
  md5Id: string;
  address: string;
  options: CachePolicy;
  answers: Answers | undefined;
  before: Answer | undefined;
}

/** Keeps an answer, unless the one before it was invalidated while this one was on its way. */
async function keep(result: RequestResult, { md5Id, address, options, answers, before }: Kept) {
  const mark = hash();
  const fields = {
    response: JSON.stringify(result),
    reqHash: mark,
    resHash: mark,
    expired: options.cache,
  };
  try {
    const now = answers?.first;
    if (now) {
      if (now.resHash !== before?.resHash) return;
      const { id, fetchNum } = now;
      HttpCacheORM.updateCache({ id, ...fields, fetchNum: fetchNum + 1, createTime: Date.now() });
    } else {
      const covered = coveredBy(options.extraCacheField);
      await HttpCacheORM.keepCache({ ...fields, md5Id, url: address, ...covered });
    }
  } catch (failure) {
    // The answer itself is there: whoever asked gets it.
    FileLogger.log('cacheResult - error', (failure as Error).message);
  }
}

/** The range of days, from midnight UTC, whose history invalidates the answer. */
function coveredBy(field: CachedPeriod | undefined) {
  if (!field) throw new Error('A kept answer names the period that it covers');
  const day = dayjs(field.period).format(DATE_FORMAT_DAY);
  FileLogger.log('cache period', day);
  const rangeBegin = Date.parse(day);
  const days = {
    [DATETYPE.DAY]: 0,
    [DATETYPE.WEEK]: 7,
    [DATETYPE.MONTH]: dayjs(rangeBegin).daysInMonth(),
  }[field.dateType];
  return { type: field.type, rangeBegin, rangeEnd: rangeBegin + days * DAY_MS };
}
