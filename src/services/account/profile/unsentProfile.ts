import { AppStorage } from '@/app/store/AppStorage';
import type { SignUpProfile } from '@/app/store/types/cache';

/**
 * Keeps what a sign-up entered until the account service has it. Time zone and language are the phone's, and are sent
 * by themselves whenever a home page comes to the front.
 */
export function keepProfile(entered: Partial<SignUpProfile>): Promise<void> {
  const { isThirdParty, tz, locale, ...unsentProfile } = entered;
  return AppStorage.setStorage({ unsentProfile });
}

export const forgetKeptProfile = (): Promise<void> =>
  AppStorage.setStorage({ unsentProfile: null });

/** What is kept of the account; of another one nothing is. */
export async function keptProfile(accountId: string): Promise<Partial<SignUpProfile> | undefined> {
  const record = await AppStorage.getStorage();
  return record?.id === accountId ? (record.unsentProfile ?? undefined) : undefined;
}
