import { watched } from '@/app/utils/watched';

/** Whether the service failed when it was last asked for values of the period that the home screen shows. */
export const periodUnread = watched(false);

/** What became of a period's reads. One that was left to the same read under way tells nothing. */
export function noteAnswers(codes: readonly number[]): void {
  const hasFailed = codes.some((code) => code >= 500 && code < 600);
  if (hasFailed || codes.every((code) => code < 500)) periodUnread.set(hasFailed);
}
