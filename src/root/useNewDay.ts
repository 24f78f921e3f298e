import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { compareDate } from '@/sync/compareDate';

const OFTEN = 20_000;

/** Who looks at the app at midnight, or sets the phone's clock meanwhile, sees the new day too. */
export function useNewDay(): void {
  const dispatch = useDispatch<AppDispatch>();
  const isInFront = useSelector(
    ({ local }: RootState) => local.appState === true || local.appState === 'active',
  );
  useEffect(() => {
    if (!isInFront) return;
    const timer = setInterval(() => dispatch(compareDate()), OFTEN);
    return () => clearInterval(timer);
  }, [dispatch, isInFront]);
}
