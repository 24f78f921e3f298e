import { signedInId } from '@/app/store/signedIn';

/** The signed-in account. Fails when there is none. */
export function accountId(): string {
  const id = signedInId();
  if (!id) throw new Error('There is no account');
  return id;
}
