import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { laterScreen } from '@/app/navigation/laterScreen';
import { cacheTabAction } from '@/app/navigation/navigationActions';
import { androidRequireCameraForWatchface } from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { useIsPast } from '@/app/utils/useIsPast';
import { hostOS } from '@/platform/host';
import { useTabPress } from '@/screens/shared/useTabPress';
import type { WebAppHandle } from '@/screens/shared/webBridge/WebApp';

const CommunityPage = laterScreen(async () => (await import('./CommunityPage')).CommunityPage);

/** So long the home page has the phone to itself. */
const HOME_FIRST_MS = 2000;

/** The community's tab. Its page loads before anybody looks at it. */
export function Community() {
  const dispatch = useDispatch<AppDispatch>();
  const page = useRef<WebAppHandle>(null);
  const isFocused = useIsFocused();
  const [wasShown, setWasShown] = useState(false);
  if (isFocused && !wasShown) setWasShown(true);
  const isTime = useIsPast(HOME_FIRST_MS);

  useEffect(() => {
    if (isFocused) dispatch(cacheTabAction('Community'));
  }, [dispatch, isFocused]);
  useTabPress(({ wasOpen }) => {
    // The page takes photos for posts.
    const askForCamera =
      hostOS() === 'ios' ? iosPermissions.cameraIOS : androidRequireCameraForWatchface;
    askForCamera().catch(() => {});
    if (wasOpen) page.current?.reload();
    else page.current?.reloadWhenRenewed();
  });
  return (wasShown || isTime) && <CommunityPage page={page} />;
}
