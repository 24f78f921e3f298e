import { SportEventType } from '@/app/config/workouts';
import type { Memory } from './Memory';
import { models } from './models';
import { newMemory } from './newMemory';
import type { Unit } from './Unit';
import { DAY, HOUR, onDay } from './wearer/days';

export const workouts = [
  { type: SportEventType.CrossCountryRunning, minutes: 55, daysAgo: 26 },
  { type: SportEventType.Climbing, minutes: 95, daysAgo: 22 },
  { type: SportEventType.OpenWaterSwimming, minutes: 30, daysAgo: 17 },
  { type: SportEventType.IndoorRunning, minutes: 35, daysAgo: 13 },
  { type: SportEventType.Walking, minutes: 70, daysAgo: 9 },
  { type: SportEventType.Cycling, minutes: 80, daysAgo: 6 },
  { type: SportEventType.Swimming, minutes: 45, daysAgo: 3 },
  { type: SportEventType.OutdoorRunning, minutes: 42, daysAgo: 1 },
];

/**
 * What a device remembers that somebody has worn. One that is in use has told the app everything but the last hours; any
 * other holds a month.
 */
export function livedMemory(unit: Unit, now: number): Memory {
  const memory = newMemory(unit, now);
  const heldSince = now - (unit.owner ? 6 * HOUR : 30 * DAY);
  // A watch that tells each state by itself has no room for a month of them.
  const sleep = models[unit.type].tellsStatesSingly
    ? Math.max(heldSince, now - 2 * DAY)
    : heldSince;
  const counted = {
    ...memory.counted,
    wornSince: now - (unit.owner ? 90 : 30) * DAY,
    until: { steps: heldSince, sleep, heartRate: heldSince, bodyTemperature: heldSince },
    workouts: workouts
      .filter(({ daysAgo }) => !unit.owner || daysAgo === 1)
      .map(({ type, minutes, daysAgo }) => ({
        type,
        minutes,
        start: onDay(new Date(now - daysAgo * DAY), 17 * 60 + 30).getTime(),
      })),
  };
  return { ...memory, counted };
}
