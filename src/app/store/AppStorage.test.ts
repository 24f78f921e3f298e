import { expect, test } from 'vitest';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { thePhone } from '../../../sim/testing/phone';
import { APPSTORAGE, AppStorage } from './AppStorage';

const goals = {
  step: '9000',
  distance: '5',
  distanceUnit: 'Km',
  calorie: '350',
  duration: '60',
  sleep: '28800',
};

test('another account finds none of the settings kept before it', async () => {
  await AppStorage.setID('A');
  expect(await AppStorage.getStorage()).toEqual({ id: 'A' });
  await AppStorage.setStorage({ inChina: true, goals });
  await AppStorage.setID('A');
  expect(await AppStorage.getStorage()).toEqual({ id: 'A', inChina: true, goals });
  await AppStorage.setID('B');
  expect(await AppStorage.getStorage()).toEqual({ id: 'B', inChina: true });
});

test('changes that overlap all arrive, records merge and lists are replaced', async () => {
  const level = { isTurnedOn: true, isPreset: true, baseFreqValues: [], customProfiles: [] };
  const equalizer = { ...level, storedSelectedItemIndex: 0, bandLevel: [1, 2, 3] };
  await Promise.all([
    AppStorage.setStorage({ goals, equalizer }),
    AppStorage.setStorage({ email: 'a@b.ch' }),
    AppStorage.setStorage({ equalizer: { ...equalizer, bandLevel: [4, 5, 6] } }),
  ]);
  const stored = await AppStorage.getStorage();
  expect(stored).toMatchObject({ goals, email: 'a@b.ch' });
  expect(stored?.equalizer?.bandLevel).toEqual([4, 5, 6]);
});

test('a new watch keeps nothing of the one before it, and an unpair leaves none', async () => {
  const watch: WearableDevice = {
    id: '1',
    type: 'halvo',
    name: 'Halvo 3F2A',
    mac: 'AA',
    uuid: 'AA',
    rssi: -50,
  };
  await AppStorage.setStorage({ device: watch });
  const next: WearableDevice = { id: '2', type: 'virell', name: 'Virell 1', mac: 'BB', uuid: 'BB' };
  await AppStorage.setStorage({ device: next });
  expect((await AppStorage.getStorage())?.device).toEqual(next);
  await AppStorage.setStorage({ device: '' });
  expect((await AppStorage.getStorage())?.device).toBe('');
});

test('a city whose zone is unknown keeps none of the city before it', async () => {
  const geneva = { city: 'Geneva', time: 3600, id: '10167', timezone: 'Europe/Zurich' };
  await AppStorage.setStorage({ secondTimeZone: geneva });
  const unknown = { city: 'Londres', time: 0, id: '', timezone: undefined };
  await AppStorage.setStorage({ secondTimeZone: unknown });
  expect((await AppStorage.getStorage())?.secondTimeZone).toEqual(unknown);
});

test('an unreadable record counts as none and can be written again', async () => {
  thePhone().disk.texts.set(APPSTORAGE, '{"id":"A1","goa');
  expect(await AppStorage.getStorage()).toBeNull();
  await AppStorage.setID('A1');
  expect(await AppStorage.getStorage()).toEqual({ id: 'A1' });
});
