/*
 * Runs every scene against one simulated service. The scene is chosen over HTTP, a new phone is
 * laid out by it, and the app's own store and request code then ask for the paired devices. The
 * answer's code and the number of token renewals must fit the table, and each listed product must
 * be one that the app knows.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { needs } from '@/app/needs';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { credentials } from '@/app/store/credentials';
import { getTypeByModel } from '@/app/utils/models/modelNames';
import { registeredDevices } from '@/device/pairing/registeredDevices';
import { generateAuthToken } from '@/services/account/generateAuthToken';
import { newPhone } from '../testing/phone';
import { startService } from '../testing/service';
import { scenes } from './Scene';

let service: Awaited<ReturnType<typeof startService>>;

beforeAll(async () => {
  service = await startService();
  needs.generateAuthToken = generateAuthToken;
});
afterAll(() => service.close());
// Modules outlive a single test, so copies kept from one scene's phone could otherwise reach the
// next.
beforeEach(() => credentials.forgetCopies());

/** What the service says to an app that starts in the scene, and whether it renewed the session first, where that is not 200 and no. */
const answers: Record<string, [code: number, renewals: number]> = {
  'first start': [401, 0],
  'renewal due': [200, 1],
  'renewal refused': [401, 1],
  offline: [512, 0],
};

test.each(scenes)('$name: phone and service fit together', async (scene) => {
  const chosen = await fetch(`${service.address}/control/scene`, {
    method: 'POST',
    body: JSON.stringify({ name: scene.name }),
  });
  expect(chosen.status).toBe(204);
  const phone = newPhone({}, service.address);
  scene.phone?.(phone);

  const { store, persistor } = createAppStore();
  // The store reads the phone's disk asynchronously; before this the account may still be missing
  // from the state.
  await vi.waitFor(() => expect(persistor.getState().bootstrapped).toBe(true));
  const unauthorizedAction = () => () => store.dispatch(AppActions.logout());
  request.register({ ...store, unauthorizedAction });

  const { account_id: account } = store.getState().account;
  // Without a signed-in account the path names `nobody`, which still makes a proper request for
  // the service to refuse.
  const answer = await request.get(`/v2/pairing/${account || 'nobody'}/devices`, {
    needToken: true,
  });
  // The expected numbers are per scene, so they hold only while choosing a scene begins the
  // journal anew.
  const renewals = service.journal.filter(({ path }) => path.includes('/accounts/token')).length;
  expect([answer.code, renewals]).toEqual(answers[scene.name] ?? [200, 0]);
  expect(registeredDevices(answer).filter(({ product }) => !getTypeByModel(product))).toEqual([]);
});
