import { appEvents } from '@/app/events/appEvents';
import { signIn } from '@/platform/accounts/signIn';
import { hostOS } from '@/platform/host';
import type { TwitterTokens } from '@/platform/phonePort';

let twitterTokenData: TwitterTokens | undefined;

/** On iOS, Twitter's page opens once in a session: after that its first answer serves. */
export async function twitterTokens(
  key: string,
  secret: string,
): Promise<TwitterTokens | undefined> {
  if (hostOS() === 'android' || !twitterTokenData)
    twitterTokenData = await signIn.twitter(key, secret);
  return twitterTokenData;
}

/** Twitter then asks anew who it is. */
export function forgetTwitterTokens(): void {
  twitterTokenData = undefined;
}

appEvents.listen('signedOut', forgetTwitterTokens);
