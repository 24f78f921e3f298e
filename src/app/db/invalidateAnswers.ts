import { eq } from 'drizzle-orm';
import { hash } from '@/app/utils/numbers/random';
import { AppDatabase } from './AppDatabase';
import { toMs, type Moment } from './moments';
import { ofAccount, type AccountId } from './ofAccount';
import { HTTPCACHE_SCHEMA, HttpCacheSchema } from './schemas';

/** Invalidates the stored answers whose range holds one of the dates. */
export function invalidateAnswers(
  type: 'homeAct' | 'homeSleep',
  dates: readonly Moment[],
  appId: AccountId,
): void {
  const times = dates.map(toMs);
  const answers = ofAccount(HTTPCACHE_SCHEMA, appId).filtered(eq(HttpCacheSchema.type, type));
  const stale = answers.rows.filter(
    ({ rangeBegin, rangeEnd }) =>
      rangeBegin !== null &&
      rangeEnd !== null &&
      times.some((time) => rangeBegin <= time && time <= rangeEnd),
  );
  if (stale.length === 0) return;
  AppDatabase.customeOP((database) =>
    database.write(() => {
      for (const answer of stale) database.change(answers.only([answer]), { resHash: hash() });
    }),
  );
}
