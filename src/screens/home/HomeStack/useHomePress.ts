import { useDispatch } from 'react-redux';
import { cacheTabAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { useTabPress } from '@/screens/shared/useTabPress';

/** Who comes back to the home tab finds fresh values. A press on the open tab leads back to the home screen by itself. */
export function useHomePress(): void {
  const dispatch = useDispatch<AppDispatch>();
  useTabPress(({ wasOpen }) => {
    if (wasOpen) return;
    dispatch(cacheTabAction('Home'));
    void ble.refreshHome();
  });
}
