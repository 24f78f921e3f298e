import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { pictureForm } from '@/platform/pictures/pictureForm';

export const SHARE_FAILED = 'share failed';

/** Posts to the community; answers what to tell the person. */
export async function publishMessage(data: object, picture?: string): Promise<string> {
  const body = picture ? await pictureForm(picture, 'photo') : new FormData();
  body.append('data', JSON.stringify(data));
  const { code } = await request.post('/v1/news/message', {
    headers: { 'Content-Type': 'multipart/form-data' },
    body,
    needToken: true,
    loading: AppActions.loading,
  });
  return code === 200 ? 'share success.' : SHARE_FAILED;
}
