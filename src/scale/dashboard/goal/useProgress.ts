/*
 * Holds the goal's trends and weigh-in for one weight unit, and reads them on mount and whenever
 * 'goalEdited' arrives. A read takes its unit from the store at that moment, and its answer is
 * merged only into values held in the same unit.
 */
import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppEvent } from '@/app/events/useAppEvent';
import type { AppDispatch } from '@/app/store/types/RootState';
import { latest } from '@/app/store/latest';
import type { ScaleMeasurementRecord, ScaleUnits } from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import type { ScaleTrend } from '@/scale/services/records';
import { unitsOf } from '@/scale/services/state/measurements';
import { readStanding } from '../readStanding';

type Unit = ScaleUnits['weight'];

interface Progress {
  trends?: ScaleTrend;
  weighIn?: ScaleMeasurementRecord;
}

/** What was last read in this unit, unless the first read is under way. One that fails leaves the values as they were. */
export function useProgress(unit: Unit): Progress & { isReading: boolean } {
  const dispatch = useDispatch<AppDispatch>();
  const [held, setHeld] = useState<Progress & { unit: Unit }>({ unit });
  // Setting state while rendering makes React render again before it commits, so values of the old
  // unit don't appear under the new one.
  if (held.unit !== unit) setHeld({ unit });
  const [triedIn, setTriedIn] = useState<Unit>();

  const load = useCallback(() => {
    const { weight } = dispatch((_, getState) => unitsOf(getState()));
    const ask = () => dispatch(readStanding({ weight, percent: false }));
    void latest('the progress', ask, ({ trends, weighIn }) => {
      // An answer in another unit returns the same object, which leaves the state unchanged. A
      // part that the answer lacks keeps its earlier value.
      setHeld((before) =>
        before.unit === weight
          ? {
              unit: weight,
              trends: trends ?? before.trends,
              weighIn: weighIn ?? before.weighIn,
            }
          : before,
      );
    })
      .catch(noop)
      .then(() => setTriedIn(weight));
  }, [dispatch]);
  useEffect(load, [load]);
  useAppEvent('goalEdited', load);
  return { ...held, isReading: triedIn !== unit };
}
