/*
 * Translates the inactivity reminder between the watch's field names and the app's, in both
 * directions. A new setting is stored only after the watch has taken it, and questions about the
 * model get a fallback instead of an error.
 */
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { InActivityProtocol } from './InActivityProtocol';

const PROTOCOL = 'IInActivityProtocol';

interface Inactivity {
  activate: boolean;
  /** Seconds without a move. */
  after: number;
  /** Minutes of the day. */
  start: number;
  /**
   * Counted like `start`: 18:00 is 1080.
   */
  end: number;
  /** Week days, Sunday 0. */
  mode: number[];
}

export const getInActivity = canActive(
  quietly(async () => {
    // `mode` may be missing in the answer; an empty list is stored then, so readers always find a
    // list.
    const { isEnable, duration, startMin, endMin, mode } = await InActivityProtocol.getInActivity();
    storeSetting('inactivity', {
      activate: isEnable,
      after: duration,
      start: startMin,
      end: endMin,
      mode: mode ?? [],
    });
  }),
  PROTOCOL,
  true,
);

export const setInActivity = canActive(
  quietly(async (value: Inactivity) => {
    await InActivityProtocol.setInActivity({
      isEnable: value.activate,
      duration: value.after,
      startMin: value.start,
      endMin: value.end,
      mode: value.mode,
    });
    // Not reached when the watch refuses, so the store keeps the former setting.
    storeSetting('inactivity', value);
  }),
  PROTOCOL,
  true,
);

export const isSupportInactivityWeekRepeatMode = canActive(
  () => {
    try {
      return InActivityProtocol.isSupportWeekRepeatMode();
    } catch {
      // In doubt the choice of week days is offered.
      return true;
    }
  },
  PROTOCOL,
  true,
);

/** Minutes. */
export const getInActivityAfterRange = canActive(
  () => {
    try {
      return InActivityProtocol.getInActivityAfterRange();
    } catch {
      // An empty list stands for no known range, so callers needn't catch anything.
      return [];
    }
  },
  PROTOCOL,
  true,
);
