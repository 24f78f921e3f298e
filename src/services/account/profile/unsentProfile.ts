import { AppStorage } from '@/app/store/AppStorage';
import type { SignUpProfile } from '@/app/store/types/cache';

/** Keeps what a sign-up entered until the account service has it. */
export const keepProfile = (unsentProfile: Partial<SignUpProfile>): Promise<void> =>
  AppStorage.setStorage({ unsentProfile });

export const forgetKeptProfile = (): Promise<void> =>
  AppStorage.setStorage({ unsentProfile: null });

/** What is kept of the account; of another one nothing is. */
export async function keptProfile(accountId: string): Promise<Partial<SignUpProfile> | undefined> {
  const record = await AppStorage.getStorage();
  return record?.id === accountId ? (record.unsentProfile ?? undefined) : undefined;
}
