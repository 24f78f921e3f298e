import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test } from 'vitest';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { named, press, settled } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { holdAnswer } from '../../../../sim/testing/atRest';
import { thePhone } from '../../../../sim/testing/phone';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';

const service = await serviceOfTheFile();
const LEFT = 'Oryne_1BLEL_5C12';
const linked = { name: LEFT, isConnect: true };

test('an earbud that was chosen, and left while it was being linked, can be chosen again', async () => {
  enterScene(service, 'earbuds', { os: 'ios' });
  onTestFinished(async () => void (await ble.unPair('the test is over')));
  await startApp('Check for updates');
  await press('Check for updates', 'OK', 'Next', LEFT);
  const now = (name: string) =>
    act(async () => void fireEvent.click(screen.getAllByLabelText(name).at(-1) as HTMLElement));
  // The search that begins as the list shows again finds the earbud linked.
  const [link, search] = [holdAnswer(), holdAnswer()];
  let isBack = false;
  const { port } = thePhone();
  const answer = port.call;
  port.call = async (module, operation, args) => {
    if (operation === 'connect') await link.until();
    if (operation === 'scan' && args === '[true]' && isBack) await search.until();
    return answer(module, operation, args);
  };
  await now('OK');
  await act(() => link.reached);
  isBack = true;
  await now('Close');
  link.release();
  await waitFor(() => expect(stateStore.getState().local.device).toMatchObject(linked));
  search.release();
  await settled();
  expect(named(LEFT)).toBeTruthy();
});
