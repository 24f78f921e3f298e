import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { compareDate } from '@/sync/compareDate';

const SECOND = 1000;

/**
 * Begins the next day at midnight, and another one when the phone's clock or time zone was changed. Whoever has to know
 * asks `useToday`.
 */
export function useNewDay(): void {
  const dispatch = useDispatch<AppDispatch>();
  const isInFront = useSelector(
    ({ local }: RootState) => local.appState === true || local.appState === 'active',
  );
  useEffect(() => {
    if (!isInFront) return;
    const compare = () => dispatch(compareDate());
    compare();
    const timer = setInterval(compare, SECOND);
    return () => clearInterval(timer);
  }, [dispatch, isInFront]);
}
