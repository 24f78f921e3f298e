// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { stepHistoryListener } from '@/sync/listeners/stepHistoryListener';
import { openApp } from '@/sync/testing/openApp';
import { isFinishAllPostTasks } from '@/sync/uploads/postTasks';
import { Toast } from '@/ui/overlays/Toast';
import type { Mishap } from '../../../sim/devices/Manners';
import { noel } from '../../../sim/scenes/parts/people';
import { area as tracking } from '../../../sim/service/areas/tracking';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { resetWatch } from './resetWatch';

const service = await serviceOfTheFile();
beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
});

/**
 * A full hour two hours back. setHours carries a negative hour into the day before, so 01:30 gives
 * 23:00 of yesterday.
 */
const hour = new Date();
hour.setHours(hour.getHours() - 2, 0, 0, 0);
/**
 * Read anew at each call, since the service's ledger grows with every upload.
 */
const held = () =>
  service.production
    .of(tracking)
    .ledger(noel.id, 'step')
    .samples.map(({ value }) => value);

/** The watch tells so many steps of the one hour. */
async function deliver(step: number): Promise<void> {
  await stepHistoryListener([{ date: hour.toISOString(), step }]);
  // The listener may return while uploads still run, so the next step waits until they have ended.
  await vi.waitFor(() => expect(isFinishAllPostTasks('SPORT')).toBe(true));
}

async function linked(name: string) {
  const watch = thePhone().devices.get(name);
  const app = await openApp(
    noel.id,
    service.production.signIn(noel.id).access_token,
    watch.productId,
  );
  ble.setDelaySync(true);
  await ble.connect({ device: watch.paired, log: 'test' });
  app.dispatch(AppActions.deviceStorage.rep([watch.paired]));
  return { ...app, watch };
}

// `left` is what the phone's own history still holds: a Halvo's reset keeps the 800 steps, a
// Virell's removes them. With a refusal the device, the link, the goal and the samples must all
// stay.
it.each<[string, string, Mishap | undefined, { isReset: boolean; left: number[] }]>([
  ['a Halvo', 'Halvo 3F2A', undefined, { isReset: true, left: [800] }],
  ['a Virell', 'Virell 83E1', undefined, { isReset: true, left: [] }],
  ['one that refuses', 'Virell 83E1', 'fails', { isReset: false, left: [800] }],
])('what is reset and deleted with %s', async (_, name, mishap, { isReset, left }) => {
  const { dispatch, getState, watch } = await linked(name);
  // Differs from the 7000 that a reset brings back, so that the two outcomes can be told apart.
  dispatch(AppActions.goals({ step: '12000' }));
  await deliver(800);

  // Spying again on a spied method gives the same spy, so calls of an earlier case have to be
  // cleared.
  const said = vi.spyOn(Toast, 'show').mockClear();
  watch.nextCall(mishap, 'reset');
  await dispatch(resetWatch(watch.paired));
  // resetWatch doesn't wait for the deletion that it starts, hence the polling here and for the
  // link below.
  await vi.waitFor(() => expect(getState().local.deviceStorage).toHaveLength(isReset ? 0 : 1));
  await vi.waitFor(() => expect(watch.isLinked).toBe(!isReset));
  expect(getState().local.goals.step).toBe(isReset ? '7000' : '12000');
  const samples = [...ActivityHistoryORM.findByAppId(noel.id, 'step', null, null, null, true)];
  expect(samples.map(({ value }) => value)).toEqual(left);
  expect(said.mock.calls).toEqual(isReset ? [] : [['The watch could not be reset']]);
  expect(getState().control.loading).toBe(0);
  await ble.unPair('the test is over');
});

it('a Virell counts its hour from 0 after a reset, and what waited for its upload is still sent', async () => {
  const { dispatch, watch } = await linked('Virell 83E1');
  await deliver(800);
  thePhone().network.set('off');
  await deliver(900);
  await dispatch(resetWatch(watch.paired));
  await vi.waitFor(() => expect(watch.isLinked).toBe(false));

  thePhone().network.set('on');
  await ble.connect({ device: watch.paired, log: 'test' });
  await deliver(500);
  await deliver(520);
  // The service gets differences: 800, then 900 - 800 = 100, which waited for the network. After
  // the reset the count begins at 0, so 500 is sent whole, then 520 - 500 = 20. Counted on from
  // 900, the 500 would be lost.
  expect(held()).toEqual([800, 100, 500, 20]);
  await ble.unPair('the test is over');
});
