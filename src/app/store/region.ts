import { FileLogger } from '@/app/log/FileLogger';
import { afterFirstPage } from '@/app/navigation/laterScreen';
import { within } from '@/app/net/within';
import { canUseGoogle } from '@/app/utils/canUseGoogle';
import { hasNetwork } from '@/platform/network';
import { AppStorage } from './AppStorage';

/** A little longer than Google is asked. */
const LIMIT_MS = 11_000;

let search = Promise.resolve();

async function askGoogle(): Promise<void> {
  const google = await canUseGoogle();
  FileLogger.log(`=============can use google result: ${google}`);
  await AppStorage.setStorage({ inChina: !google });
}

/** Whose map services answer here is asked once a start; until then it is Google's. */
export async function findRegion(): Promise<void> {
  await AppStorage.setStorage({ inChina: false }).catch(() => {});
  await afterFirstPage();
  search = askGoogle().catch(() => {});
}

/** Where Google is out of reach, places are Baidu's. Waits while that is being found out, but for no network. */
export async function isInChina(): Promise<boolean> {
  if (await hasNetwork()) await within(LIMIT_MS, search, undefined);
  return Boolean((await AppStorage.getStorage().catch(() => null))?.inChina);
}
