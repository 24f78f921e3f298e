import { act, fireEvent, screen, within } from '@testing-library/react';
import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import type { CurrentDevice, WearableDevice } from '@/app/store/types/WearableDevice';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { alertState } from '@/ui/alerts/alertState';
import { noel, robin, type Person } from '../../../sim/scenes/parts/people';
import { area as scaleArea } from '../../../sim/service/areas/scale';
import { answerFor } from '../../../sim/testing/answerFor';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { BlueToothConfirm } from './BlueToothConfirm/BlueToothConfirm';
import { DeviceTypes } from './DeviceTypes/DeviceTypes';
import { SettingDevice } from './SettingDevice/SettingDevice';
import { press, showPage } from './testing/showPage';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  return () => app.end();
});

async function signIn({ email, password }: Person): Promise<void> {
  app.dispatch(AppActions.deviceCategory('WATCH'));
  await app.dispatch(emailAuthAction(email, password));
  await vi.waitFor(() => expect(app.opened).toHaveLength(1));
}

describe('the choice of a product', () => {
  it('has the scale third, and nothing without the service', async () => {
    await signIn(noel);
    app.dispatch(AppActions.deviceTypeList([]));
    service.faults.push({ path: '/products', answer: 'none', times: 2 });
    showPage(app, DeviceTypes);
    const reload = await screen.findByRole('button', { name: 'Refresh' });
    expect(screen.queryByRole('button', { name: 'Tarvel' })).toBeNull();
    service.faults.length = 0;
    act(() => void fireEvent.click(reload));
    await screen.findByRole('button', { name: 'Halvo' });
    const names = screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
    expect(names.slice(1, 5)).toEqual(['Virell+', 'Tamsa+', 'Tarvel', 'Oryne']);
  });

  it.each([
    [1, ['Main', 'SetupByRole'], 0],
    [2, ['Main'], 1],
  ])('of someone with %i scales leads to %s', async (count, pages, cards) => {
    await signIn(robin);
    const register = service.production.of(scaleArea);
    for (const scale of [...register.scales.values()].slice(0, count))
      register.admit(scale, robin.id).userIndex = 3;
    showPage(app, DeviceTypes);
    await screen.findByRole('button', { name: 'Tarvel' });
    await press('Tarvel');
    await vi.waitFor(() => {
      expect(app.opened).toEqual(pages);
      expect(screen.queryAllByText(/one of the 2 scales/)).toHaveLength(cards);
    });
  });
});

test('a phone that cannot say whether Bluetooth is on looks for devices all the same', async () => {
  answerFor('WearableModule', {
    isBluetoothOpen: () => {
      throw new Error('Not now');
    },
  });
  showPage(app, BlueToothConfirm, { type: 'pemra4' });
  await press('OK');
  await vi.waitFor(() => expect(app.opened).toEqual(['DeviceSelect']));
});

describe('the paired devices', () => {
  const halvo: WearableDevice = { id: '1', type: 'halvo', name: 'Halvo 1', mac: '', uuid: '' };
  const tamsa: WearableDevice = { id: '2', type: 'tamsa', name: 'Tamsa 2', mac: '', uuid: '' };
  const fota = { globalUrl: '', firmwares: [] };

  const enabled = (name: string) =>
    within(screen.getByRole('group', { name }))
      .getAllByRole('button')
      .filter((button) => button.getAttribute('aria-disabled') !== 'true')
      .map(({ textContent }) => textContent)
      .filter(Boolean);

  test.each<[string, CurrentDevice, string[]]>([
    ['nothing is in use', {}, ['USE', 'DELETE']],
    ['it is in use', { ...halvo, isConnect: true }, ['UNPAIR', 'RESET']],
    ['it is offered firmware', { ...halvo, isConnect: true, fota }, ['UNPAIR', 'RESET', 'UPDATE']],
    ['it is away', { ...halvo, isConnect: false, fota }, ['UNPAIR']],
    ['another is in use', { ...tamsa, isConnect: true, fota }, ['USE', 'DELETE']],
  ])('what can be done with one while %s', (_, device, buttons) => {
    app.dispatch(AppActions.deviceStorage.rep([halvo, tamsa]));
    app.dispatch(AppActions.device.fill(device));
    showPage(app, SettingDevice);
    expect(enabled('Halvo 1')).toEqual(buttons);
  });

  test.each([
    ['version 2.0(12)', true],
    ['version 1.9(44)', false],
  ])('a Halvo that is offered %s is told of it on a page: %s', async (versionTxt, isLong) => {
    app.dispatch(AppActions.deviceStorage.rep([halvo]));
    app.dispatch(AppActions.device.fill({ ...halvo, isConnect: true, fota, versionTxt }));
    showPage(app, SettingDevice);
    await press('UPDATE');
    expect(screen.queryAllByText(/is a big step/)).toHaveLength(isLong ? 1 : 0);
    expect(!!alertState.shown()).toBe(!isLong);
    act(() => thePhone().emit('BackKey', 'press'));
    expect([screen.queryByText(/is a big step/), alertState.shown()]).toEqual([null, undefined]);
  });

  test('two quick presses switch once, and with Bluetooth off the one in use stays so', async () => {
    app.dispatch(AppActions.deviceStorage.rep([halvo, tamsa]));
    app.dispatch(AppActions.device.fill(tamsa));
    thePhone().devices.link.setBluetooth(false);
    showPage(app, SettingDevice);
    const asked = vi.fn();
    const stop = alertState.watch(asked);
    const use = screen.getByRole('button', { name: 'USE' });
    await act(async () => [use, use].forEach((button) => fireEvent.click(button)));
    await screen.findByRole('alertdialog');
    stop();
    expect(asked).toHaveBeenCalledOnce();
    await press('OK');
    await screen.findByText(/Bluetooth is off/);
    expect(app.getState().local.device.name).toBe(tamsa.name);
    await press('OK');
  });

  test('one is deleted when the service agrees', async () => {
    await signIn(robin);
    showPage(app, SettingDevice);
    service.faults.push({ path: '/devices/', method: 'DELETE', answer: 500 });
    await press('DELETE');
    await vi.waitFor(() => expect(app.said).toEqual(['Delete failed']));
    expect(screen.getByRole('group', { name: 'Corvik3 0417' })).toBeTruthy();
    await press('DELETE');
    await vi.waitFor(() => expect(screen.queryByRole('group')).toBeNull());
  });
});
