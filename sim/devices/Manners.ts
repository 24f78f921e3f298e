import { AutoAdjustTimeResult } from '@/app/config/watchAnswers';

/** How a device behaves until it's told otherwise. */
export interface Manners {
  inRange: boolean;
  /** Late is after twenty seconds. */
  connects: 'at once' | 'late' | 'never';
  /** Refuses every so-manieth change that the app asks for; 0 refuses none. */
  refusesEvery: number;
  /** How a firmware transfer ends; 0 is success. */
  transferCode: number;
  /** Slow is a minute; the others take three seconds. */
  faceTransfers: 'succeed' | 'slow' | 'fail' | 'lose the link';
  /** How the automatic setting of the hands ends. */
  handsResult: AutoAdjustTimeResult;
}

export const goodManners: Manners = {
  inRange: true,
  connects: 'at once',
  refusesEvery: 0,
  transferCode: 0,
  faceTransfers: 'succeed',
  handsResult: AutoAdjustTimeResult.SUCCESS,
};

/** What happens to one call of the app. */
export type Mishap = 'slow' | 'fails' | 'fails once done' | 'never answers' | 'loses the link';

/** A call of the app that reached the device. */
export interface Call {
  /** In ms, on the phone's clock. */
  at: number;
  operation: string;
  args: unknown[];
}
