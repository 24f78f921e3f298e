import { Logger } from '@/app/log/Logger';

const logger = new Logger('LogDecorator');

/** The handler, with each of its events logged while the log of calls is on. */
export const monitorEvent =
  <Args extends unknown[], Answer>(eventName: string, handler: (...args: Args) => Answer) =>
  (...args: Args): Answer => {
    if (logger.isEnable()) logger.log('[event]', eventName, ...args);
    return handler(...args);
  };
