import { beforeEach, describe, expect, test } from 'vitest';
import { openSqlite, prepareDatabase } from '@/platform/storage/sqlite';
import { AppDatabase, SleepDashelORM } from '.';
import { newPhone, thePhone } from '../../../sim/testing/phone';

const FILE = 'rivanta.db';
const files = () => thePhone().disk.files;

const save = () => SleepDashelORM.insertSleep('robin', { state: 1, date: 1000 });
const saved = () => SleepDashelORM.findAllById('robin').length;

beforeEach(prepareDatabase);

/** The bytes of a database with some hundred records. */
function wellFilled(): Uint8Array {
  AppDatabase.open();
  for (let record = 0; record < 300; record += 1) save();
  AppDatabase.open();
  return files().get(FILE) ?? new Uint8Array();
}

test('what is written is there after the next start', () => {
  AppDatabase.open();
  save();
  expect(AppDatabase.open()).toEqual({ kind: 'ready' });
  expect(saved()).toBe(1);
});

test('an empty file is a new database', () => {
  files().set(FILE, new Uint8Array());
  expect(AppDatabase.open()).toEqual({ kind: 'ready' });
});

describe('a file that cannot be read is kept, and the app begins anew', () => {
  const damaged: [string, (whole: Uint8Array) => Uint8Array][] = [
    ['half-written', (whole) => whole.slice(0, whole.length / 2)],
    ['overwritten in the middle', (whole) => whole.slice().fill(7, 8192, whole.length - 4096)],
    ['something else', () => new TextEncoder().encode('<html>Sign in to the network</html>')],
  ];
  test.each(damaged)('%s', (_, damage) => {
    const bytes = damage(wellFilled());
    newPhone().disk.files.set(FILE, bytes);

    const state = AppDatabase.open();
    if (state.kind !== 'unreadable') throw new Error(state.kind);
    expect(files().get(state.keptAs)).toEqual(bytes);
    save();
    expect(AppDatabase.open()).toEqual({ kind: 'ready' });
    expect(saved()).toBe(1);
  });

  test('of a later version', () => {
    const later = openSqlite(FILE);
    later.run('pragma user_version = 16');
    later.close();
    expect(AppDatabase.open()).toMatchObject({ kind: 'unreadable' });
  });
});

describe('with a full disk', () => {
  test('the stored data can be read, and writing goes on once there is room', () => {
    AppDatabase.open();
    save();
    AppDatabase.open();
    thePhone().disk.isFull = true;
    expect(AppDatabase.open()).toEqual({ kind: 'full' });
    expect(saved()).toBe(1);
    expect(save).toThrow('full');
    thePhone().disk.isFull = false;
    save();
    AppDatabase.open();
    expect(saved()).toBe(2);
  });

  test('an old database stays as it is, and the app works without', () => {
    const old = openSqlite(FILE);
    old.run('create table SleepDashel (id text primary key not null, appId text not null)');
    old.close();
    const before = files().get(FILE);
    thePhone().disk.isFull = true;
    expect(AppDatabase.open()).toEqual({ kind: 'full' });
    save();
    expect(saved()).toBe(1);
    thePhone().disk.isFull = false;
    expect(files().get(FILE)).toBe(before);
    expect(AppDatabase.open()).toEqual({ kind: 'ready' });
    expect(saved()).toBe(0);
  });
});
