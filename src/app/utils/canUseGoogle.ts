import { FileLogger } from '@/app/log/FileLogger';
import { buildSettings } from '@/platform/buildSettings';
import { timeOutPromise } from './wrappers/timeOutPromise';

const question = '/maps/api/geocode/json?sensor=true&address=Taipei&language=zh-TW';

/** Tells whether Google's services answer where the phone is. */
export async function canUseGoogle(): Promise<boolean> {
  try {
    const asked = fetch(`${buildSettings().googleMapsHost}${question}`);
    const { status } = await Promise.race([asked, timeOutPromise()]);
    FileLogger.log('canUseGoogle', status);
    return status === 200;
  } catch (error) {
    FileLogger.log('canUseGoogle error', error);
    return false;
  }
}
