import { expect, test } from 'vitest';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { AppActions } from '../actions/AppActions';
import { rootReducer } from '../rootReducer';
import type { EbroltIntake } from '../types/ebrolt';
import type { RootState } from '../types/RootState';

const after = (...actions: Parameters<typeof rootReducer>[1][]): RootState =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: 'start' }));

const watch = (id: string, name: string): WearableDevice => ({
  id,
  name,
  type: 'halvo',
  mac: id,
  uuid: id,
});

test('a paired device comes to the front with its new data', () => {
  const { deviceStorage } = after(
    AppActions.deviceStorage.add([watch('1', 'old')]),
    AppActions.deviceStorage.add([watch('2', 'other')]),
    AppActions.deviceStorage.add([watch('1', 'new')]),
  ).local;
  expect(deviceStorage.map(({ name }) => name)).toEqual(['new', 'other']);
});

test('lists take or keep what they know by their own rule', () => {
  const { quendo, ebrolt } = after(
    AppActions.quendoDeviceInfo.add([{ id: '1', name: 'first' }]),
    AppActions.quendoDeviceInfo.add([{ id: '2' }, { id: '1', name: 'again' }]),
    AppActions.ebroltDeviceInfo.add([{ serialNumber: '1', name: 'first' }]),
    AppActions.ebroltDeviceInfo.add([{ serialNumber: '2' }, { serialNumber: '1', name: 'again' }]),
    AppActions.ebroltManualReminders.add({ clockId: 3 }),
  ).iot;
  expect(quendo.deviceInfo).toEqual([{ id: '1', name: 'first' }, { id: '2' }]);
  expect(ebrolt.deviceInfo).toEqual([{ serialNumber: '2' }, { serialNumber: '1', name: 'again' }]);
  expect(ebrolt.manualReminders).toHaveLength(4);
});

test('a field that appends and merges is replaced whole by its twin', () => {
  const state = after(
    AppActions.savedInWactchList('a'),
    AppActions.savedInWactchList(['b', 'c']),
    AppActions.cacheSummary({ dateType: '7d' }),
  );
  expect(state.local.savedInWatchList).toEqual(['a', 'b', 'c']);
  expect(state.cache.summary).toMatchObject({ dateType: '7d', color: '#ffcf00' });
  const replaced = rootReducer(state, AppActions.replaceSavedInWactchList(['d']));
  expect(replaced.local.savedInWatchList).toEqual(['d']);
});

test('equal data leaves the record as it is, for the screens bound to it', () => {
  const march = () => ({ '2024-03': { average: null, change: null, weighIns: 0, data: [] } });
  const once = after(AppActions.tarvelMonthlyMeasurements(march()));
  const twice = rootReducer(once, AppActions.tarvelMonthlyMeasurements(march()));
  expect(twice.iot.tarvel.monthlyMeasurements).toBe(once.iot.tarvel.monthlyMeasurements);
});

test('a counter never falls below 0, though an operation ends after a sign-out', () => {
  const state = after(AppActions.loading(1), AppActions.logout(), AppActions.loading(-1));
  expect(state.control.loading).toBe(0);
});

const at = (value: number, more: Partial<EbroltIntake> = {}): EbroltIntake => ({
  datetime: '2024-03-05T08:00:00.000+01:00',
  value,
  ...more,
});

test.each<[string, EbroltIntake[], Partial<EbroltIntake>]>([
  ['a smaller value without an id changes nothing', [at(200), at(100)], { value: 200 }],
  ['a larger one replaces it', [at(100), at(200, { id: 'x' })], { value: 200, id: 'x' }],
  ['with an id only the value changes', [at(200, { id: 'x' }), at(100)], { value: 100, id: 'x' }],
  ['a deleted drink stays deleted', [at(1, { isDelete: true }), at(9)], { isDelete: true }],
])('drinks of one instant: %s', (_, drinks, expected) => {
  const { intakes } = after(...drinks.map((drink) => AppActions.ebroltIntakes([drink]))).iot.ebrolt;
  expect(Object.values(intakes).flat()).toEqual([expect.objectContaining(expected)]);
});
