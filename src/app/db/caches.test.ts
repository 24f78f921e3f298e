import { beforeEach, describe, expect, test } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { prepareDatabase } from '@/platform/storage/sqlite';
import {
  AppDatabase,
  CalendarCacheORM,
  CalendarUtils,
  GlobalStatusCacheORM,
  RealtimeActivityCacheORM,
  TarvelDataRecordsORM,
  UICacheORM,
  UIDetailDataCacheORM,
  UIHomeDataCacheORM,
} from '.';

beforeEach(async () => {
  await prepareDatabase();
  AppDatabase.open();
});

describe('shown values', () => {
  test('a second value of the same day replaces the first', () => {
    const key = ['robin', '1d', '2024-05-01', 'step'] as const;
    const [appId, dateType, date, dataType] = key;
    UIHomeDataCacheORM.UIHDCUpdate(...key, 4000, 1);
    UIHomeDataCacheORM.UIHDCUpdate(...key, 5000, 2, 1);
    expect(UIHomeDataCacheORM.UIHDCFind(...key)?.rows).toMatchObject([
      { value: 5000, LLTS: 2, unit: 1, deviceType: '' },
    ]);
    const change = { appId, dateType, date, dataType };
    UIDetailDataCacheORM.UIDDCUpdateValues([
      { ...change, value: '[1]', LLTS: 9 },
      { ...change, value: '[2]' },
    ]);
    expect(UIDetailDataCacheORM.UIDDCFind(...key)).toMatchObject({ values: '[2]', LLTS: 0 });
    expect(UIDetailDataCacheORM.UIDDCFindMore('robin').length).toBe(1);
    RealtimeActivityCacheORM.RACUpdateValues([
      { ...change, value: '10' },
      { ...change, value: '20' },
    ]);
    expect(RealtimeActivityCacheORM.RACFind('robin').rows).toMatchObject([{ values: '20' }]);
  });

  test('the days of a period are found, without the empty ones when asked', () => {
    expect(UIHomeDataCacheORM.UIHDCFind('robin')).toBeNull();
    const day = (date: string, value: number, appId = 'robin') => ({
      appId,
      dateType: '1d',
      date,
      dataType: 'step',
      value,
      LLTS: 0,
    });
    UIHomeDataCacheORM.UIHDCUpdateValues([
      day('2024-05-01', 10),
      day('2024-05-02', 0),
      day('2024-05-03', 30),
      day('2024-05-01', 40, 'sam'),
    ]);
    const dates = ['2024-05-01', '2024-05-02'];
    const values = (nonZeroOnly?: boolean) =>
      UIHomeDataCacheORM.UIHDCFindMore('robin', null, '1d', dates, nonZeroOnly).rows.map(
        ({ value }) => value,
      );
    expect(values()).toEqual([10, 0]);
    expect(values(true)).toEqual([10]);
  });

  test.each([
    ['robin', ['sam']],
    ['', []],
  ])('the clean-up of account "%s" leaves those of %j', async (signedIn, left) => {
    for (const appId of ['robin', 'sam']) {
      UIHomeDataCacheORM.UIHDCInsert(appId, '1d', '2024-05-01', 'step', 1, 0);
      UIDetailDataCacheORM.UIDDCInsert(appId, '1d', '2024-05-01', 'step', '[]');
      RealtimeActivityCacheORM.RACInsert(appId, '1d', '2024-05-01', 'step', '1');
      CalendarCacheORM.CCUpdate(appId, 'watch');
    }
    createAppStore().store.dispatch(AppActions.account({ account_id: signedIn }));
    await UICacheORM.removeCurrentAccountUICache();
    for (const type of ['UIHomeDataCache', 'UIDetailDataCache', 'RealtimeActivityCache'] as const)
      expect(AppDatabase.queryRecords(type).rows.map(({ appId }) => appId)).toEqual(left);
    expect(CalendarCacheORM.CCFind().length).toBe(0);
  });
});

test('a status value that is not given is reset', () => {
  const date = new Date(7000);
  GlobalStatusCacheORM.GSCUpdate({ appId: 'robin', key: 'OLDER_APP', valueStr: 'old', date });
  const found = GlobalStatusCacheORM.GSCFindMore('robin', ['OLDER_APP', 'YET_TO_TELL']);
  expect(found.first).toMatchObject({ valueStr: 'old', valueInt: 0, date, dateMS: 7000 });
  // Nobody is signed in: that isn't everybody.
  expect(GlobalStatusCacheORM.GSCFindMore('').length).toBe(0);
  GlobalStatusCacheORM.GSCUpdate({ appId: 'robin', key: 'OLDER_APP', valueInt: 1 });
  expect(found.rows).toMatchObject([{ valueStr: '', valueInt: 1 }]);
  GlobalStatusCacheORM.GSCDeleteAll('robin', 'OLDER_APP');
  expect(found.length).toBe(0);
});

describe('calendar events go to the watch when they changed', () => {
  const event = (title: string, startDate: string) => ({ title, startDate, content: '' });
  const early = event('Early', '2024-05-01T09:00:00');
  const late = event('Late', '2024-05-01T18:00:00');

  test.each([
    ['the same in another order', [late, early], false],
    ['another title', [early, { ...late, title: 'Later' }], true],
    ['one less', [early], true],
    ['none', undefined, true],
  ])('%s', (_, events, changed) => {
    CalendarCacheORM.CCUpdateVals('robin', 'watch', [late]);
    CalendarCacheORM.CCUpdateVals('robin', 'watch', [early, late]);
    CalendarCacheORM.CCUpdateVals('robin', 'other', [early]);
    expect(CalendarCacheORM.CCCheckIfNeedPush('watch', events)).toBe(changed);
    expect(CalendarCacheORM.CCCheckIfNeedPush('new watch', [])).toBe(false);
  });

  test("the phone's calendar has more of them than a watch takes", async () => {
    const events = (await CalendarUtils.getCalendar()) ?? [];
    expect(events).toHaveLength(25);
    CalendarCacheORM.CCUpdateVals('robin', 'watch', events);
    expect(CalendarCacheORM.CCCheckIfNeedPush('watch', events)).toBe(false);
  });
});

test("the scale's measurements wait for their export, and leave two months after it", () => {
  const now = Date.now();
  const old = { id: 'old', datetime: new Date(now - 62 * 86_400_000).toISOString(), weight: 70 };
  const recent = { id: 'recent', datetime: now, weight: 71 };
  TarvelDataRecordsORM.TarvelDROUpdateValues('robin', [old, recent]);
  TarvelDataRecordsORM.TarvelDROUpdateValues('robin', [recent]);
  const waiting = TarvelDataRecordsORM.TarvelDROGetUnSyncRecoreds();
  expect(waiting.rows.map(({ data }) => JSON.parse(data) as unknown)).toEqual([old, recent]);

  TarvelDataRecordsORM.TarvelDROUpdateSyncStateToTrue(waiting.rows.map(({ id }) => id));
  expect(waiting.length).toBe(0);
  expect(TarvelDataRecordsORM.TarvelDROFind().rows).toMatchObject([{ dataId: 'recent' }]);
});
