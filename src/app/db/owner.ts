import { AppStorage } from '@/app/store/AppStorage';

/** The account that the phone's data belongs to; the empty text after its deletion. */
export async function storedAccountId(): Promise<string> {
  const record = await AppStorage.getStorage();
  if (!record) throw new Error('No account is stored');
  return record.id ?? '';
}
