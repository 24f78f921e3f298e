import { act, fireEvent } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppConfig } from '@/app/store/AppConfig';
import { stateStore } from '@/app/store/stateStore';
import { found, press, settled } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { enterScene } from '../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { errorType } from './registration/progress';

const service = await serviceOfTheFile();

/** What the app is about, and what it will open with. */
async function about() {
  const { local, iot } = stateStore.getState();
  return [local.deviceCategory, iot.product, await AppConfig.GetSelectedCategory()];
}

test('an invitation makes the app about the scale once it is taken, not when it is left', async () => {
  const phone = enterScene(service, 'watch');
  await startApp();
  const before = await about();
  expect(before[0]).toBe('WATCH');
  const follow = async () => {
    act(() => phone.emit('App', 'link', 'rudiredadirerizevo://invitation?code=A1&product=tarvel'));
    await found('You are invited to join Tarvel');
  };
  await follow();
  fireEvent.keyDown(document, { key: 'Escape' });
  await settled();
  expect(await about()).toEqual(before);
  await follow();
  await press('OK');
  expect(await about()).toEqual(['IOT_DEVICES', 'TARVEL', 'IOT_DEVICES']);
});

test("whoever gives up a scale's set-up and lands on its home finds that at the next start too", async () => {
  enterScene(service, 'watch');
  await startApp();
  const params = { type: errorType.timeout };
  act(() => void stateStore.dispatch(navigateAction('ScaleDeviceConnectFailed', { params })));
  await press('Close');
  expect(await about()).toEqual(['IOT_DEVICES', 'TARVEL', 'IOT_DEVICES']);
});
