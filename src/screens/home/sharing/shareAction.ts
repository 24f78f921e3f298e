import type { View } from 'react-native';
import { permissions } from '@/app/permissions/permissions';
import { hostOS } from '@/platform/host';
import { savePhoto } from '@/platform/pictures/photoLibrary';
import { snapshot } from '@/platform/pictures/snapshot';
import { i18n, Share, Toast } from '@/ui';

/** Opens the share sheet with a picture of the view, and keeps a copy among the photos when asked. It doesn't wait for the sheet. */
export const shareAction =
  (view: View | null, needsCopy = false, onShared?: () => void) =>
  async (): Promise<void> => {
    if (hostOS() === 'android') await permissions.writeExt().catch(() => {});
    const url = await snapshot(view, { result: 'data-uri' }).catch(() => undefined);
    if (url)
      Share.share({ url, title: i18n.t('share') }, onShared, ({ error }) => {
        if (error !== 'userDismissed') Toast.show(i18n.t('errorShare'));
      });
    if (!needsCopy) return;
    try {
      await savePhoto(await snapshot(view, { result: 'tmpfile' }));
    } catch {
      Toast.show(i18n.t('errorSave'));
    }
  };
