import { act } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { press, settled, tap, type } from './testing/fingers';
import { pages, signIn } from './testing/operations';
import { startApp } from './testing/startApp';
import { noel } from '../../sim/scenes/parts/people';
import { holdAnswer } from '../../sim/testing/atRest';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';

const service = await serviceOfTheFile();
afterEach(() => ble.unPair('the test is over'));

const back = () => act(async () => thePhone().emit('BackKey', 'press'));

/** The choice of a product, of whoever has a watch in use. */
async function open() {
  enterScene(service, 'watch', { os: 'android' });
  await startApp(/^Last sync/);
  await press('SETTINGS', 'PAIRED DEVICES', i18n.t('setYourDevice').join(' '));
}

/** Holds the answer of the phone to this question. */
function holdPhone(operation: string) {
  const { until, ...held } = holdAnswer();
  const { port } = thePhone();
  const call = port.call;
  port.call = async (name, asked, args) => {
    if (asked === operation) await until();
    return call(name, asked, args);
  };
  return held;
}

const late = {
  'how many scales there are': { presses: ['Tarvel'], hold: () => service.hold('/devices') },
  'that the watch in use is given up': {
    presses: ['Virell+', 'OK'],
    hold: () => holdPhone('disconnect'),
  },
  'that Bluetooth is on': {
    presses: ['Virell+', 'OK', 'OK', 'OK'],
    hold: () => holdPhone('isBluetoothOpen'),
  },
};

async function ask(question: keyof typeof late) {
  const { presses, hold } = late[question];
  await open();
  await press(...presses.slice(0, -1));
  const answer = hold();
  await tap(presses.at(-1)!);
  await answer.reached;
  return answer;
}

test.each(Object.keys(late) as (keyof typeof late)[])(
  'a page that was left opens none when it hears %s',
  async (question) => {
    const answer = await ask(question);
    await back();
    await back();
    const before = pages();
    answer.release();
    await settled();
    expect(pages()).toEqual(before);
  },
);

test('a page that another app covered for a while goes on', async () => {
  const answer = await ask('that the watch in use is given up');
  act(() => thePhone().set({ appState: 'background' }));
  answer.release();
  await settled();
  act(() => thePhone().set({ appState: 'active' }));
  expect(pages()?.at(-1)).toBe('DeviceConfirm');
});

test('a sign-up for earbuds that was left at its picture leads no further', async () => {
  enterScene(service, 'first start', { os: 'android' });
  await startApp('SKIP');
  await signIn(noel);
  await press('Earphones');
  await type({ 'First name': 'Noel', 'Last name': 'Roth' });
  await press('OK');
  const answer = service.hold('/profile');
  await tap('Next');
  await answer.reached;
  await back();
  const before = pages();
  answer.release();
  await settled();
  expect(pages()).toEqual(before);
});

test('a sign-up that was left at its last step leads no further', async () => {
  enterScene(service, 'no device', { os: 'android' });
  await startApp();
  act(() => {
    stateStore.dispatch(AppActions.cacheProfile({ tz: 'Europe/Berlin' }));
    stateStore.dispatch(navigateAction('Goals'));
  });
  const answer = service.hold('/timezone');
  await tap('OK');
  await answer.reached;
  await back();
  answer.release();
  await settled();
  expect(pages()).toEqual(['Main']);
});
