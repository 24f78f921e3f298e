import { AppDatabase } from '@/app/db/AppDatabase';
import { UI_HOMEDATACACHE_SCHEMA } from '@/app/db/schemas';
import { UIHomeDataCacheORM, type HomeValue } from '@/app/db/accessors/UIHomeDataCacheORM';
import { uuid } from '@/app/utils/numbers/random';

type Common = Omit<HomeValue, 'date' | 'value'>;

/** Replaces what the phone keeps of these days: all at once, because every load of the home screen writes months. */
export function keepDays(common: Common, days: readonly Pick<HomeValue, 'date' | 'value'>[]): void {
  // Without dates, every day would be meant.
  if (days.length === 0) return;
  const { appId, dataType, dateType } = common;
  const dates = days.map(({ date }) => date);
  const createTime = Date.now();
  AppDatabase.customeOP((database) =>
    database.write(() => {
      database.delete(UIHomeDataCacheORM.UIHDCFindMore(appId, dataType, dateType, dates));
      database.create(
        UI_HOMEDATACACHE_SCHEMA,
        days.map((day) => ({ id: uuid(), deviceType: '', createTime, ...common, ...day })),
      );
    }),
  );
}
