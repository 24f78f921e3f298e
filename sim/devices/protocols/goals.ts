/*
 * Holds the five daily goals, set together as one object.
 */
import { TargetType } from '@/app/config/TargetType';
import { protocolOf, switches, tells } from '../Protocol';

const { STEP, CALORIE, DISTANCE, DURATION, SLEEP } = TargetType;

export const protocol = protocolOf('TargetProtocolModule', {
  getTarget: tells('goals'),
  setTarget: ({ memory }, step, calorie, distance, duration, sleep) => {
    memory.goals = { step, calorie, distance, duration, sleep };
  },
  // Watches that send hour totals offer no CALORIE or DURATION target, though setTarget stores all
  // five values for them too.
  getSupportedTarget: ({ model }) =>
    model.histories === 'hour totals'
      ? [STEP, DISTANCE, SLEEP]
      : [STEP, CALORIE, DISTANCE, DURATION, SLEEP],
  enableEvent: switches('TargetEvent'),
});
