import { iUser } from '@/device/accessors';

/** The account that owns what the watch brings now. Fails when there is none. */
export async function accountId(): Promise<string> {
  const id = await iUser.accountId();
  if (!id) throw new Error('There is no account');
  return id;
}
