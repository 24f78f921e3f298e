import type { RequestResult } from './RequestOptions';

/** What became of something that a service was asked. Only "later" is worth another attempt. */
export type Verdict = 'done' | 'later' | 'refused';

/** These tell of the session, the way there or the number of requests, not of what was asked. */
const passing = [401, 407, 408, 425, 429];

/** A change is taken with 204, and something is told with 200. */
export const verdictOf = ({ code }: RequestResult, doneWith: 200 | 204 = 204): Verdict => {
  if (code === doneWith) return 'done';
  return code >= 400 && code < 500 && !passing.includes(code) ? 'refused' : 'later';
};

/** Where there is none, the list is empty. */
export const verdictOfList = (answer: RequestResult): Verdict =>
  answer.code === 204 || answer.code === 404 ? 'done' : verdictOf(answer, 200);

/** Of several things that belong together. */
export const verdictOfAll = (verdicts: Verdict[]): Verdict =>
  (['later', 'refused'] as const).find((verdict) => verdicts.includes(verdict)) ?? 'done';
