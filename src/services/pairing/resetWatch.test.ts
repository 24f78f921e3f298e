// @vitest-environment jsdom
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { ProductId } from '@/app/config/productIds';
import { ActivityHistoryORM } from '@/app/db/ActivityHistoryORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { openApp } from '@/sync/testing/openApp';
import { Toast } from '@/ui/overlays/Toast';
import type { Mishap } from '../../../sim/devices/Manners';
import { noel } from '../../../sim/scenes/parts/people';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { startService } from '../../../sim/testing/service';
import { resetWatch } from './resetWatch';

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => {
  service = await startService();
});
afterAll(() => service.close());
beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
});

/** Two samples of the account, of which the service has the first. */
function storeSamples(): void {
  ActivityHistoryORM.removeAll(noel.id);
  const sample = (value: number) => ({ dataType: 'STEPS', value, date: 1_700_000_000_000 + value });
  ActivityHistoryORM.AHInsert(noel.id, [sample(100), sample(200)]);
  const first = ActivityHistoryORM.findByAppId(noel.id).first;
  if (first) ActivityHistoryORM.markAsUploaded(first.id);
}

it.each<[string, ProductId, string, Mishap | undefined, { isReset: boolean; left: number[] }]>([
  ['a Halvo', 'halvo', 'Halvo 3F2A', undefined, { isReset: true, left: [100, 200] }],
  ['a Virell', 'virell', 'Virell 83E1', undefined, { isReset: true, left: [200] }],
  ['one that refuses', 'virell', 'Virell 83E1', 'fails', { isReset: false, left: [100, 200] }],
])('what is reset and deleted with %s', async (_, type, name, mishap, { isReset, left }) => {
  const token = service.production.signIn(noel.id).access_token;
  const { dispatch, getState } = await openApp(noel.id, token, type);
  const watch = thePhone().devices.get(name);
  const device = watch.paired;
  ble.setDelaySync(true);
  await ble.connect({ device, log: 'test' });
  dispatch(AppActions.deviceStorage.rep([device]));
  dispatch(AppActions.goals({ step: '12000' }));
  storeSamples();

  const said = vi.spyOn(Toast, 'show').mockClear();
  watch.nextCall(mishap, 'reset');
  await dispatch(resetWatch(device));
  await vi.waitFor(() => expect(getState().local.deviceStorage).toHaveLength(isReset ? 0 : 1));
  await vi.waitFor(() => expect(watch.isLinked).toBe(!isReset));
  expect(getState().local.goals.step).toBe(isReset ? '7000' : '12000');
  const samples = [...ActivityHistoryORM.findByAppId(noel.id)];
  expect(samples.map(({ value }) => value)).toEqual(left);
  expect(said.mock.calls).toEqual(isReset ? [] : [['The watch could not be reset']]);
  expect(getState().control.loading).toBe(0);
  await ble.unPair('the test is over');
});
