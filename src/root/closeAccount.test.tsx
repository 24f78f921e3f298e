import { act, cleanup } from '@testing-library/react';
import { expect, test } from 'vitest';
import { stateStore } from '@/app/store/stateStore';
import { robin } from '../../sim/scenes/parts/people';
import { atRest } from '../../sim/testing/atRest';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { found, press, tap } from './testing/fingers';
import { endApp } from './testing/phones';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();

test('an account is gone at the next try when the app ended before the service had answered', async () => {
  enterScene(service, 'watch');
  await startApp();
  const deletion = service.hold(robin.id);
  await press('SETTINGS', 'HELP', 'Delete account');
  await tap('OK');
  await deletion.reached;
  await atRest(50, act);
  expect(service.production.people.has(robin.id)).toBe(false);
  cleanup();
  thePhone().appEnded();
  await startApp();
  await press('SETTINGS', 'HELP', 'Delete account', 'OK');
  await found('SIGN UP WITH YOUR EMAIL');
  expect(stateStore.getState().account.account_id).toBe('');
  await endApp();
  const files = [...thePhone().disk.files.values()];
  expect(files.filter((bytes) => Buffer.from(bytes).includes(robin.id))).toEqual([]);
});
