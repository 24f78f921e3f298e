/*
 * Checks how calls to a missing module fail and which events reach a listener, with the simulated
 * phone as the sender.
 */
import { expect, test } from 'vitest';
import { thePhone } from '../../sim/testing/phone';
import { nativeModule, onNativeEvent } from './native';

// Getting the module and its operation succeeds; only the call rejects, as the lookup happens
// inside it.
test('a module that the phone lacks fails with its name', async () => {
  const nothing = nativeModule<{ go: () => void }>('NowhereModule');
  await expect(nothing.go()).rejects.toThrow('NowhereModule.go');
});

// Of three events one is heard: 2 has another name, and 3 comes after the stop.
test('events reach their listener until it stops', () => {
  const heard: number[] = [];
  const stop = onNativeEvent<number>('TimerUtilsModule', 'TimerUtilsEvent', (id) => heard.push(id));
  thePhone().emit('TimerUtilsModule', 'TimerUtilsEvent', 1);
  thePhone().emit('TimerUtilsModule', 'OtherEvent', 2);
  stop();
  thePhone().emit('TimerUtilsModule', 'TimerUtilsEvent', 3);
  expect(heard).toEqual([1]);
});
