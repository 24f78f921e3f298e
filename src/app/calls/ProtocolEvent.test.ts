/*
 * Checks ProtocolEvent against the simulated phone: what the phone sends and what emit is given
 * reach the same listeners.
 */
import { expect, it, vi } from 'vitest';
import { thePhone } from '../../../sim/testing/phone';
import { ProtocolEvent } from './ProtocolEvent';

it('hears the device while someone listens, and keeps a failing listener from the others', () => {
  const enableEvent = vi.fn(async () => {});
  const steps = new ProtocolEvent<number>({
    module: 'TimerUtilsModule',
    eventName: 'StepEvent',
    enableEvent,
  });
  const heard: string[] = [];
  // Added first, so that its error comes before the others have heard anything.
  steps.addListener(() => {
    throw new Error('broken');
  });
  const first = steps.addListener((value) => heard.push(`first ${value}`));
  steps.addListener((value) => heard.push(`second ${value}`));

  thePhone().emit('TimerUtilsModule', 'StepEvent', 1);
  thePhone().emit('TimerUtilsModule', 'OtherEvent', 2);
  // The second remove has to do no harm; afterwards 3 reaches only the second listener.
  first.remove();
  first.remove();
  steps.emit(3);
  expect(heard).toEqual(['first 1', 'second 1', 'second 3']);
  expect(enableEvent).toHaveBeenCalledWith(true);
});
