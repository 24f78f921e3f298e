import { FileLogger } from '@/app/log/FileLogger';
import { buildSettings } from '@/platform/buildSettings';
import { hasNetwork, onNetwork } from '@/platform/network';
import { timeOutPromise } from './wrappers/timeOutPromise';

const question = '/maps/api/geocode/json?sensor=true&address=Taipei&language=zh-TW';

const SILENCES = 2;

/** Until the phone has a network. */
const networkIsThere = (): Promise<void> =>
  new Promise((resolve) => {
    const look = (isThere: boolean) => {
      if (!isThere) return;
      stop();
      resolve();
    };
    const stop = onNetwork(look);
    void hasNetwork().then(look);
  });

/** A failed request is as good as an unanswered one: the network may have only just come. */
const ask = (): Promise<number> =>
  new Promise((resolve) => {
    fetch(`${buildSettings().googleMapsHost}${question}`).then(
      ({ status }) => resolve(status),
      (error) => FileLogger.log('canUseGoogle error', error),
    );
  });

/**
 * Tells whether Google's services answer where the phone is, once it has a network. Silence counts only when it lasts while
 * they are asked again; an answer to the first question still does then.
 */
export async function canUseGoogle(): Promise<boolean> {
  const answers: Promise<number>[] = [];
  let silences = 0;
  while (silences < SILENCES) {
    await networkIsThere();
    answers.push(ask());
    try {
      const status = await Promise.race([...answers, timeOutPromise()]);
      FileLogger.log('canUseGoogle', status);
      return status === 200;
    } catch (error) {
      FileLogger.log('canUseGoogle error', error);
      if (await hasNetwork()) silences += 1;
    }
  }
  return false;
}
