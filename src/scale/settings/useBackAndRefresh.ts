import { useBackKey } from '@/screens/shared/useBackKey';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';

/** The way back to the list of scales, which then reads them again. The back key takes it too. */
export function useBackAndRefresh(): () => void {
  const close = useClose();
  const { onRefresh } = useParams<{ onRefresh: () => void }>();
  const goBack = () => {
    close();
    onRefresh?.();
  };
  useBackKey(goBack);
  return goBack;
}
