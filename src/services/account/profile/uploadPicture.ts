import type { PickedPicture } from '@/app/store/types/cache';
import { changeProfileAvatar } from '../client/profileRequests';

/** Makes a picture that of the account; answers its address once the service has it. */
export async function uploadPicture(
  accountId: string,
  picture: PickedPicture | null,
): Promise<string | undefined> {
  if (!picture) return undefined;
  try {
    const { code } = await changeProfileAvatar(accountId, picture);
    return code === 204 ? picture.uri : undefined;
  } catch {
    // A picture that is no longer on the phone can't be sent.
    return undefined;
  }
}
