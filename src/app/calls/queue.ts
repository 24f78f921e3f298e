import { Logger } from '@/app/log/Logger';
import { around } from './around';
import { PromiseQueue, type SameNameActionType } from './PromiseQueue';

/** What happens to a call while one of the same name waits: it shares that one's answer, follows it or fails. */
export interface QueueParam {
  mergeSameName?: boolean;
  queueSameName?: boolean;
  rejectSameName?: boolean;
}

/** Added as the last argument of a queued call, lets it pass the normal ones. */
export const PRIORITY_HIGH = { priority: 999 } as const;
export type Priority = typeof PRIORITY_HIGH;

const logger = new Logger('ProtocolQueueDecorator');
const calls = new PromiseQueue();
let enabled = false;

/** Until this switches the queue on, calls go straight to the device. */
export function setupQueue(on: boolean, refusesWhenStopped: boolean, pause: number): void {
  enabled = on;
  calls.setup(refusesWhenStopped, pause);
}

export const startQueue = (): void => calls.start();

/** Fails all calls under way: there is no device left to answer them. */
export function stopQueue(): void {
  calls.clear();
  calls.stop();
}

function policyOf(param: QueueParam): SameNameActionType {
  if (param.rejectSameName) return 'reject';
  if (param.queueSameName) return 'queue';
  return param.mergeSameName ? 'merge' : 'none';
}

/** Sends the operation's calls to the device one after another with those of all other operations. */
export const queue = (param: QueueParam) =>
  around((owner, operation) => {
    const policy = policyOf(param);
    return (run, args) => {
      if (!enabled) return run();
      const urgent = args.at(-1) === PRIORITY_HIGH;
      if (!logger.isEnable()) return calls.push(`${owner}.${operation}`, run, urgent, policy);

      const priority = `push to queue with ${urgent ? 'high' : 'normal'} priority`;
      logger.log(owner, operation, priority, 'queue:', calls.waitingCount);
      const answer = calls.push(`${owner}.${operation}`, run, urgent, policy);
      answer.then(
        (result) => logger.log(owner, operation, 'finish queue success', result),
        (error: Error) => logger.log(owner, operation, 'finish queue fail', error.message),
      );
      return answer;
    };
  });
