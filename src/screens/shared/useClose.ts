import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';

/** Takes this page off the stack, and never another one: whatever lies above it, however often it is called. */
export function useClose(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(() => {
    const stack = navigation.getState();
    if (stack?.routes.some((route) => route.key === key))
      navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
  }, [navigation, key]);
}

/** For a page that is of no use without the watch. */
export function useCloseWithoutWatch(): void {
  const close = useClose();
  const isConnect = useSelector((state: RootState) => state.local.device.isConnect);
  useEffect(() => {
    if (!isConnect) close();
  }, [isConnect, close]);
}
