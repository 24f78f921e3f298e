/*
 * Wraps an operation and reports on it without changing its answer. What a promise comes to is
 * logged and counted in Statistic; a plain answer is only logged.
 */
import { Logger } from '@/app/log/Logger';
import { around, isPromise } from './around';
import { Statistic } from './Statistic';

const SLOW = 5000;
const logger = new Logger('LogDecorator');
let calls = 0;

/** Numbers, times and logs each call of the operation, while the log of calls is on. */
export const log = around((owner, operation) => (run, args) => {
  // Asked at each call, so the log can be switched while the app runs.
  if (!logger.isEnable()) return run();
  calls += 1;
  const name = `${owner}.${operation}`;
  const label = `[${calls}]${name}`;
  logger.log(label, args, 'called');
  const start = Date.now();
  const cost = () => Date.now() - start;

  const answer = run();
  if (!isPromise(answer)) {
    logger.log(label, 'success result:', answer, `cost: ${cost()}`);
    return answer;
  }
  // Only warns: the call goes on, and its end clears the timer.
  const slow = setTimeout(() => logger.warn(label, `may timeout cost: ${cost()}`), SLOW);
  const ended = (success: boolean, text: string, result: unknown) => {
    clearTimeout(slow);
    Statistic.addItem(name, success, cost());
    logger.log(label, text, result, `cost: ${cost()}`);
  };
  answer.then(
    (result) => ended(true, 'success result:', result),
    (error: unknown) => ended(false, 'fail error:', error instanceof Error ? error.message : error),
  );
  // The caller gets the original promise, so a failure logged above still reaches it.
  return answer;
});
