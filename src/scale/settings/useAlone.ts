import { useRef } from 'react';
import { noop } from '@/app/utils/wrappers/noop';

/** A press that does nothing while the one before it is still at work. */
export function useAlone(work: () => Promise<unknown>): () => void {
  const isAtWork = useRef(false);
  return () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    void work()
      .catch(noop)
      .then(() => (isAtWork.current = false));
  };
}
