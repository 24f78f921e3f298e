/*
 * Reads and sets whether resting calories count, in memory.restingCalories.
 */
import { protocolOf, takes, tells } from '../Protocol';

export const protocol = protocolOf('CalorieTypeProtocolModule', {
  getEnableRestingCalorie: tells('restingCalories'),
  setEnableRestingCalorie: takes('restingCalories'),
});
