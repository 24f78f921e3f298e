/*
 * Loads the weigh-ins that the charts draw into the store and clears them out again. A layout
 * effect dispatches one load per year, the results come back through the selector, and the
 * returned callback asks for a further year when a move of the windows reaches one that isn't
 * loaded.
 */
import dayjs from 'dayjs';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import { getMeasurementActionForAYearAction } from '@/scale/services/state/measurements';
import { clearChartMeasurementsAction } from '@/scale/services/state/writers';
import { openingYears, yearsOf, yearToLoad, type Window, type Windows } from './windows';

/** A chart that slides out may still be there when the next one has loaded. */
let openCharts = 0;

/** The charts' weigh-ins. They are read anew at each opening and in other units, and dropped at the end. */
export function useChartDays(
  lastMeasurementDate: string | undefined,
  shown: Window,
  units: ScaleUnits,
) {
  const dispatch = useDispatch<AppDispatch>();
  const { $data, loadedYear } = useSelector(({ iot }: RootState) => iot.tarvel.chartMeasurements);
  const load = (year: number) =>
    void dispatch(getMeasurementActionForAYearAction(year)).catch(noop);

  const hasOpened = useRef(false);
  const loadAnew = useEffectEvent(() => {
    dispatch(clearChartMeasurementsAction());
    // The first run covers the years that the opening windows can touch. A later run, after a
    // change of units, asks just for the years of the shown window's two ends: November to January
    // gives two loads.
    (hasOpened.current ? yearsOf(...shown) : openingYears(lastMeasurementDate, dayjs())).forEach(
      load,
    );
    hasOpened.current = true;
  });
  useLayoutEffect(() => loadAnew(), [units.weight, units.percent]);

  useLayoutEffect(() => {
    openCharts += 1;
    return () => {
      openCharts -= 1;
      // With two charts mounted, the leaving one takes the count from 2 to 1 and the other keeps
      // its data.
      if (openCharts === 0) dispatch(clearChartMeasurementsAction());
    };
  }, [dispatch]);

  const onCheckIfNeedLoadData = (before: Windows, after: Windows) => {
    const year = yearToLoad(before, after, loadedYear);
    if (year !== undefined) load(year);
  };
  return { $data, onCheckIfNeedLoadData };
}
