import type { RequestResult } from '@/app/net/request';
import { keyValue } from '@/platform/storage/keyValue';

const KEY = 'AccountMigrationInfo';

/** Whether the data of an older app may be offered to move here. */
export interface AccountMigrationInfo {
  /** The last sign-in was one with Facebook. */
  isFacebook: boolean;
  /** The service has the account in its queue. */
  isHadMigrated: boolean;
  /** The person wants to do it later. */
  isUserRejected: boolean;
}

const start: AccountMigrationInfo = {
  isFacebook: false,
  isHadMigrated: false,
  isUserRejected: false,
};

const write = (info: AccountMigrationInfo) => keyValue.setItem(KEY, JSON.stringify(info));

export async function accountMigrationGetMigrationInfo(): Promise<AccountMigrationInfo> {
  const text = await keyValue.getItem(KEY);
  if (text !== null) return { ...start, ...(JSON.parse(text) as Partial<AccountMigrationInfo>) };
  await write(start);
  return start;
}

const change = async (changed: Partial<AccountMigrationInfo>) =>
  write({ ...(await accountMigrationGetMigrationInfo()), ...changed });

/** Notes a sign-in with Facebook, given the service's answer to it. */
export const accountMigrationSetFacebookLogin = async ({ code }: RequestResult): Promise<void> => {
  if (code === 200) await change({ isFacebook: true });
};

export const accountMigrationSetHadMigrated = (isHadMigrated: boolean): Promise<void> =>
  change({ isHadMigrated });

export const accountMigrationUserReject = (isUserRejected: boolean): Promise<void> =>
  change({ isUserRejected });

export const accountMigrationRemoveMigrationInfo = (): Promise<void> => keyValue.removeItem(KEY);
