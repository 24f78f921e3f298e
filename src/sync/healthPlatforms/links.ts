import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { credentials } from '@/app/store/credentials';
import { earlierUser } from '@/app/store/olderVersion';
import { signedInId } from '@/app/store/signedIn';
import { whileLoading } from '@/app/store/whileLoading';
import { storeSetting } from '@/device/storeSetting';
import { HealthProvider } from './HealthProvider';

interface Platform {
  /** Its switch on the page of linked trackers. */
  field: 'strava' | 'googleFit';
  isLinked: () => Promise<boolean>;
  login: () => Promise<boolean>;
  logout: () => Promise<void>;
}

const strava: Platform = {
  field: 'strava',
  isLinked: () => HealthProvider.isLoginStrava(),
  login: () => HealthProvider.loginStrava(),
  logout: () => HealthProvider.logoutStrava(),
};

const googleFit: Platform = {
  field: 'googleFit',
  isLinked: () => HealthProvider.isLoginGoogleFit(),
  login: () => HealthProvider.loginGoogleFit(),
  logout: () => HealthProvider.logoutGoogleFit(),
};

// The phone holds one sign-in at each platform, whoever uses the app. It counts for the account that made it.

const keyOf = ({ field }: Platform) => `LINK_${field}` as const;

/** Twice: the keychain outlives a damaged database, and a backup may come without the keychain. */
function noteOwner(platform: Platform, owner: string): void {
  credentials.set(keyOf(platform), owner);
  GlobalStatusCacheORM.GSCUpdate({ appId: '', key: keyOf(platform), valueStr: owner });
}

function isOwnedBy(account: string, platform: Platform): boolean {
  const key = keyOf(platform);
  const kept = credentials.get(key);
  const owner = kept || GlobalStatusCacheORM.GSCFindMore(null, [key]).first?.valueStr;
  // An older version noted it in the database alone.
  if (owner && !kept) credentials.set(key, owner);
  return (owner ?? earlierUser()?.account ?? account) === account;
}

const isLinkedBy = async (account: string, platform: Platform): Promise<boolean> =>
  (await platform.isLinked()) && isOwnedBy(account, platform);

/** Ends what others have linked: the phone hands things over to all platforms, and would sign nobody in a second time. */
async function endOthersLinks(): Promise<void> {
  for (const platform of [strava, googleFit])
    if (!isOwnedBy(signedInId(), platform)) await platform.logout();
}

async function link(platform: Platform, login = platform.login): Promise<boolean> {
  await endOthersLinks();
  // The app may end while the platform's page is open.
  noteOwner(platform, signedInId());
  return login();
}

/** The page sets the switch before it asks for a change; what is stored here afterwards is how it really is. */
function linkTo(platform: Platform) {
  const store = (isOn: boolean) => storeSetting('linkActivityTrackers', { [platform.field]: isOn });
  const isLinked = () => isLinkedBy(signedInId(), platform);

  const change = (attempt: () => Promise<void>, before: boolean) =>
    whileLoading(() => attempt().catch(async () => store(await isLinked().catch(() => before))));

  return {
    init: async (): Promise<void> => {
      const isOn = await isLinked().catch(() => undefined);
      if (isOn !== undefined) store(isOn);
    },
    doLogin: (): Promise<void> => change(async () => store(await link(platform)), false),
    doLogout: (): Promise<void> => change(platform.logout, true),
  };
}

export const stravaProvider = linkTo(strava);

export const googleFitProvider = {
  ...linkTo(googleFit),
  doSupport: async (): Promise<void> => {
    await HealthProvider.isSupportGoogleFit();
  },
};

/** Has the person let the app write weigh-ins; answers whether they did. */
export const linkScaleToGoogleFit = (): Promise<boolean> =>
  link(googleFit, () => HealthProvider.authorizeTarvelSyncWithGoogleFit());

/** Whether the account's weigh-ins may go to Google Fit: not to where somebody else has signed in. */
export const mayUseGoogleFit = (account = signedInId()): boolean => isOwnedBy(account, googleFit);

export const hasLink = async (account: string): Promise<boolean> =>
  (await isLinkedBy(account, strava)) || isLinkedBy(account, googleFit);

/** Hands the account's workouts to what it has linked; answers whether a platform took them. */
export async function uploadActivity(
  workouts: readonly object[],
  deviceName: string,
  account = signedInId(),
): Promise<boolean> {
  return (await hasLink(account)) && HealthProvider.uploadActivity(workouts, deviceName);
}

/** For an account that is deleted. A link that can't be ended now is nobody's. */
export function endLinksOf(account: string): void {
  for (const platform of [strava, googleFit]) {
    if (!isOwnedBy(account, platform)) continue;
    noteOwner(platform, '');
    platform.logout().catch(() => {});
  }
}
