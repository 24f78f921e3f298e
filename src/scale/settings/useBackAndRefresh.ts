import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackKey } from '@/screens/shared/useBackKey';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';

/** The way back to the list of scales, which then reads them again. The back key and an iPhone's swipe take it too. */
export function useBackAndRefresh(): () => void {
  const close = useClose();
  const { onRefresh } = useParams<{ onRefresh: () => void }>();
  useBackKey(close);
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type === 'POP') onRefresh?.();
      }),
    [navigation, onRefresh],
  );
  return close;
}
