import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import type { DateValue } from '@/app/utils/dates/reading';
import type { SnapListHandle } from '../snapList/SnapList';

const PAUSE = 500;

interface PeriodSnaps {
  /** The last date offered. */
  current: DateValue | undefined;
  /** The period to show as chosen. */
  defaultValue: readonly DateValue[];
  /** The slide of that period, or -1. */
  find: () => number;
  count: number;
  goToday: (() => void) | undefined;
}

/** Follows the page: the carousel snaps to another period, and a new last date leads to today. */
export function usePeriodSnaps(list: RefObject<SnapListHandle | null>, snaps: PeriodSnaps) {
  const end = snaps.current === undefined ? undefined : dayjs(snaps.current).valueOf();
  const period = snaps.defaultValue.map((date) => dayjs(date).valueOf()).join();
  const before = useRef({ end, period });

  const snap = useEffectEvent(() => {
    const slide = snaps.find();
    list.current?.snapTo(slide < 0 ? snaps.count - 1 : slide);
  });
  useEffect(() => {
    if (before.current.period === period) return;
    before.current.period = period;
    snap();
  }, [period]);

  const goToday = useEffectEvent(() => snaps.goToday?.());
  useEffect(() => {
    if (before.current.end === end) return;
    before.current.end = end;
    const timer = setTimeout(goToday, PAUSE);
    return () => clearTimeout(timer);
  }, [end]);
}
