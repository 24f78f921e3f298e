/*
 * Offers the setting of the hands to the app, by the watch itself or by its wearer. By hand,
 * `unlockTime` comes first, then the choice of hand, and `lockTime` ends it.
 */
import { AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { AdjustTimeProtocol } from './AdjustTimeProtocol';
import { AutoAdjustTimeProtocol } from './AutoAdjustTimeProtocol';

/**
 * For the manual steps only: `autoCalibration` asks for a protocol of its own.
 */
const PROTOCOL = 'IAdjustTimeProtocol';

/** Has the watch set its hands by itself. */
export const autoCalibration = canActive(
  () => AutoAdjustTimeProtocol.startAutoAdjustTime().catch(() => AutoAdjustTimeResult.CANCEL),
  'IAutoAdjustTimeProtocol',
  true,
);

/** From now on the crown moves the hands. */
export const unlockTime = canActive(
  quietly(() => AdjustTimeProtocol.unlockTime()),
  PROTOCOL,
  true,
);

export const adjustMin = canActive(
  quietly(() => AdjustTimeProtocol.adjustMinute()),
  PROTOCOL,
  true,
);

export const adjustHour = canActive(
  quietly(() => AdjustTimeProtocol.adjustHour()),
  PROTOCOL,
  true,
);

/**
 * The only manual step without the `true` at the end.
 */
export const lockTime = canActive(
  quietly(() => AdjustTimeProtocol.lockTime()),
  PROTOCOL,
);
