import { AppStorage } from '@/app/store/AppStorage';

/** Whose values are shown, and from which kind of watch the newest come. */
export interface Owner {
  appId: string;
  deviceType: string;
}

/** Fails without an account. */
export async function readOwner(): Promise<Owner> {
  const { id, deviceType = '' } = (await AppStorage.getStorage()) ?? {};
  if (!id) throw new Error('There is no account');
  return { appId: id, deviceType };
}
