import { Logger } from '@/app/log/Logger';
import { isPromise } from './around';

const logger = new Logger('LogDecorator');

/** Tells every listener of this moment; one that fails takes nothing from the others. */
export function tellEach<Payload>(
  listeners: Iterable<(payload: Payload) => unknown>,
  payload: Payload,
): void {
  const failed = (error: unknown) => logger.warn('a listener failed', error);
  for (const listener of [...listeners]) {
    try {
      const answer = listener(payload);
      if (isPromise(answer)) answer.then(undefined, failed);
    } catch (error) {
      failed(error);
    }
  }
}
