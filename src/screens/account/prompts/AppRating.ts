import { AppConstants } from '@/app/config/AppConstants';
import { AppConfig } from '@/app/store/AppConfig';
import { buildSettings } from '@/platform/buildSettings';
import { systemDialog } from '@/platform/dialog';
import { hostInfo, hostOS } from '@/platform/host';
import { openOutside } from '@/platform/links';

/** Holds the time of the first check, and from the question on the build that asked. */
const KEY = 'localTime';
const TWO_DAYS = 172_800_000;

const isYes = async (message: string) =>
  (await systemDialog({ message, buttons: ['NO', 'YES'], mustAnswer: true })) === 1;

async function openStorePage(): Promise<void> {
  const { android, ios } = buildSettings().storeSite;
  const query = `details?id=${encodeURIComponent(hostInfo().bundleIdentifier)}`;
  if (hostOS() === 'ios') await openOutside(ios);
  else if (!(await openOutside(`market://${query}`)))
    await openOutside(`${android}/store/apps/${query}`);
}

async function openSupportPage(): Promise<void> {
  const language = AppConstants.locale().startsWith('fr') ? 'fr' : 'en-us';
  await openOutside(`${buildSettings().supportSite}/hc/${language}/requests/new`);
}

async function askWhenDue(): Promise<void> {
  const stored = await AppConfig.getValue<unknown>(KEY, undefined);
  if (stored === undefined) await AppConfig.saveValue(KEY, Date.now());
  if (typeof stored !== 'number' || Date.now() < stored + TWO_DAYS) return;
  await AppConfig.saveValue(KEY, hostInfo().buildVersion);
  if (await isYes('Do you enjoy Quillmor app?')) await openStorePage();
  else if (await isYes('Would you like to give us feedback?')) await openSupportPage();
}

let asking: Promise<void> | undefined;

/** Asks for a rating once, two days after the first check. */
export function AppRating(): Promise<void> {
  asking ??= askWhenDue()
    .catch(() => {})
    .finally(() => (asking = undefined));
  return asking;
}
