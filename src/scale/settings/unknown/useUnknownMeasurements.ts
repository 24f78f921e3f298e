import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { recordsIn } from '@/app/net/fieldsOf';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { ScaleMeasurementDay, ScaleMeasurementRecord } from '@/app/store/types/tarvel';
import { today } from '@/app/utils/dates/days';
import {
  deleteAnUnknownMeasurement,
  getLastUnknownMeasurements,
  takeAnUnknownMeasurement,
} from '@/scale/services/client';
import { bodyOf } from '@/scale/services/records';
import { aboutScale } from '@/scale/services/state/aboutScale';
import { unitsOf } from '@/scale/services/state/measurements';

const MOST = 100;

/** The newest first; no list when the read fails. */
const fetchUnknownMeasurements = () =>
  aboutScale(async (_, { accountId, mac }, getState) => {
    const { weight } = unitsOf(getState());
    const read = bodyOf(await getLastUnknownMeasurements(accountId, mac, MOST, today(), weight));
    const days = recordsIn<ScaleMeasurementDay>(read?.data) ?? [];
    const weighIns = ({ measurements }: ScaleMeasurementDay) =>
      recordsIn<ScaleMeasurementRecord>(measurements, 'datetime') ?? [];
    return read && days.flatMap(weighIns).reverse();
  });

type Change = typeof takeAnUnknownMeasurement;

const sendForEach = (change: Change, ids: string[]) =>
  aboutScale((_, { accountId, mac }) => Promise.all(ids.map((id) => change(accountId, mac, id))));

/** The current scale's weigh-ins of nobody. How a change went shows in the list, which is read again after it. */
export function useUnknownMeasurements() {
  const dispatch = useDispatch<AppDispatch>();
  const [list, setList] = useState<ScaleMeasurementRecord[]>();
  const [ticked, setTicked] = useState<string[]>([]);
  const [isLoading, setIsLoading] = useState(true);

  const updateUnknownList = useCallback(
    () =>
      dispatch(fetchUnknownMeasurements()).then((read) => {
        setList(read);
        setTicked([]);
        setIsLoading(false);
      }),
    [dispatch],
  );
  useEffect(() => void updateUnknownList(), [updateUnknownList]);

  function send(change: Change, ids: string[]) {
    if (isLoading) return;
    setIsLoading(true);
    void dispatch(sendForEach(change, ids)).then(updateUnknownList);
  }

  return {
    list,
    ticked,
    isLoading,
    toggle: (id: string) =>
      setTicked((all) => (all.includes(id) ? all.filter((one) => one !== id) : [...all, id])),
    takeUnknownMeasurements: () => send(takeAnUnknownMeasurement, ticked),
    onDeleteById: (id: string) => send(deleteAnUnknownMeasurement, [id]),
  };
}
