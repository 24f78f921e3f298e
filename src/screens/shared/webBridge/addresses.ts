import { AppConstants } from '@/app/config/AppConstants';
import { credentials } from '@/app/store/credentials';
import type { PerServerSet } from '@/platform/phonePort';

/** The address at which a web app opens signed in. It holds the tokens of this moment: never log it. */
export function signedInAddress(pages: PerServerSet, env: boolean): string {
  const set = env ? 1 : 0;
  const tokens = `token=${credentials.get('accessToken')}&refresh_token=${credentials.get('refreshToken')}`;
  return `${pages[set]}?client_id=${AppConstants.client_id[set]}&${tokens}`;
}

export const isWebAddress = (address: string): boolean =>
  AppConstants.url.prefixes.some((scheme) => address.startsWith(`${scheme}://`));

/** Nothing for what isn't a web address. */
export function originOf(address: string): string | undefined {
  try {
    return isWebAddress(address) ? new URL(address).origin : undefined;
  } catch {
    return undefined;
  }
}
