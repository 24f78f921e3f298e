import { verdictOf } from '@/app/net/verdict';
import type { PickedPicture } from '@/app/store/types/cache';
import { forgetPictures } from '@/platform/pictures/forgetPictures';
import { changeProfileAvatar } from '../client/profileRequests';

/**
 * Makes a picture that of the account; answers its address once the service has it, nothing while that is out of reach,
 * and the empty text when there is nothing to send or it is refused.
 */
export async function uploadPicture(
  accountId: string,
  picture: PickedPicture | null,
): Promise<string | undefined> {
  if (!picture) return '';
  try {
    const verdict = verdictOf(await changeProfileAvatar(accountId, picture));
    if (verdict !== 'done') return verdict === 'refused' ? '' : undefined;
    // The service may keep the new one at the old one's address.
    await forgetPictures().catch(() => {});
    return picture.uri;
  } catch {
    // A picture that is no longer on the phone can't be sent.
    return '';
  }
}
