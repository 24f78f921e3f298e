import { afterEach, expect, it } from 'vitest';
import { DatePattern } from '@/app/config/dateOrders';
import { DeviceType } from '@/app/config/DeviceType';
import { RemindType } from '@/app/config/reminders';
import { stateStore } from '@/app/store/stateStore';
import { thePhone } from '../../sim/testing/phone';
import { ble } from './ble';
import { connected } from './testing/connected';

const { Halvo, Corvik4, VirellPlus, Oryne } = DeviceType;
const { DRINK, WAKEUP } = RemindType;
const _ = undefined;

afterEach(() => ble.unPair('the test is over'));

const supportedGoals = async () => {
  await ble.getSupportedTarget();
  return stateStore.getState().cache.supportedTarget;
};
const switchesUnit = async () => {
  await ble.weatherIsSupportSwitchUnit();
  return stateStore.getState().local.weatherConfig.isSupportSwitchUnit;
};
const furthest = async () => (await ble.getTargetDistanceRange())?.max;
const modelName = async () => (await ble.getDeviceInfo())?.model;
const firmware = async () => (await ble.getHardwareInfo())?.device?.firmwareVersion;

const models = [Halvo, Corvik4, VirellPlus, Oryne];
const allGoals = [0, 1, 2, 3, 4];

/** What the pages ask, and the answer of each of the models. */
const questions: Record<string, [ask: () => unknown, ...answers: unknown[]]> = {
  id: [ble.getDeviceId, '180412000731', '220611004108', '210305001502', '030402091104'],
  model: [modelName, 'HalvoRegular', 'Corvik4', 'VirellPlus', 'Oryne'],
  firmware: [firmware, 'A1.7B4.6R1.2T1.0H1.1', 'X_V1.1.18_Y', '15', '4'],
  goals: [supportedGoals, allGoals, allGoals, [0, 2, 4], []],
  furthest: [furthest, 500, 100, 500, _],
  dateOrders: [ble.getSupportedTimeFormat, [0, 1, 2], [0, 1, 2], [], _],
  switchesUnit: [switchesUnit, true, true, true, false],
  heartRateAlert: [ble.isSupportHeartRateAlert, true, true, false, _],
  temperature: [ble.isHaveTemperature, false, true, true, false],
  toBeToldToMeasure: [ble.isNeedFirstMeasureBodyTemperaure, false, true, false, false],
  hasAntiLost: [ble.isSupportEnableAntiLost, false, true, false, false],
  antiLost: [ble.isEnableAntiLost, false, true, false, _],
  buttons: [ble.isCurrentVersionSupport, true, _, _, _],
  wakeUpModes: [() => ble.getSupportedRemindModeByType(WAKEUP), [0, 1, 2], [0, 1, 2], _, _],
  kinds: [ble.remindOneGetSupportedRemindTypes, _, _, [0, 2, 4, 6, 7], _],
  room: [ble.remindOneGetRemindMaxCount, _, _, 10, _],
  roomForDrinks: [() => ble.remindOneGetRemindMaxCountByRemindType(DRINK), _, _, 1, _],
  drinkModes: [() => ble.remindOneGetSupportedRemindModeByType(DRINK), _, _, [1], _],
  drinkHours: [
    () => ble.remindOneGetSupportedRemindIntervalsByRemindType(DRINK),
    ...[_, _, [0, 1, 2, 3, 4], _],
  ],
};

it.each(models)('a %s says what it is and what it offers', async (type) => {
  const device = thePhone().devices.get(type);
  device.memory.antiLost = true;
  await connected(device);
  for (const [name, [ask, ...answers]] of Object.entries(questions))
    expect(await ask(), name).toEqual(answers[models.indexOf(type)]);
});

it('hears of the anti-lost alert for as long as a page asks for that', async () => {
  const watch = thePhone().devices.get(Corvik4);
  const store = await connected(watch);
  const shownAfter = (antiLost: boolean) => {
    watch.change({ antiLost });
    return store.getState().local.notification.antiLost;
  };
  await ble.antiLostStatusListener();
  await ble.isSetAntiLostListener(false);
  expect(shownAfter(true)).toBe(false);
  await ble.isSetAntiLostListener(true);
  expect(shownAfter(true)).toBe(true);
  ble.removeAntiLostStatusListener();
  expect(shownAfter(false)).toBe(true);
});

it('asks the phone, and stands in for earbuds that the phone connects, without a device', async () => {
  const store = await connected(thePhone().devices.get(Halvo));
  await ble.unPair('the test goes on without it');
  thePhone().devices.link.setBluetooth(false);
  expect([await ble.isBluetoothOpen(), await ble.getDateFormat()]).toEqual([
    false,
    DatePattern.DDMMYY,
  ]);
  await expect(ble.getDeviceId()).rejects.toThrow();
  await ble.connectFakeOryneForIso();
  expect(store.getState().local).toMatchObject({
    isOryneConnected: true,
    deviceStorage: [{ id: '000000000000', type: 'oryne' }],
  });
  expect(ble.isConnected()).toBe(false);
});
