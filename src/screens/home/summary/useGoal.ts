/*
 * Gives the goal to display for a period, first estimated from the stored daily goal and then
 * replaced by the answer of `extractGoals`. Activities without a goal key get 0 and ask nothing.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ActivityName } from '@/app/config/activityTypes';
import type { RootState } from '@/app/store/types/RootState';
import { extractGoals } from '@/sync/goals/extractGoals';
import type { Span } from '@/sync/periods/spanOf';
import { useNetworkBack } from '../useNetworkBack';
import { mapStdGoals } from './activities';

/** The goal of the whole period, in display units. Until the service has told it, each day has today's. */
export function useGoal(activity: ActivityName, { kind, start, days }: Span): number {
  const key = mapStdGoals[activity];
  const daily = useSelector(({ local }: RootState) => (key && Number(local.goals[key])) || 0);
  // Tags each answer with its question, so that after a change of period or daily goal an old
  // answer is no longer used.
  const asked = [key, kind, start, daily].join();
  const [told, setTold] = useState({ asked: '', goal: 0 });
  // Only a counter: raising it reruns the effect and asks again once the network is back.
  const [networks, setNetworks] = useState(0);
  useNetworkBack(() => setNetworks(networks + 1));
  useEffect(() => {
    if (!key) return;
    let isWanted = true;
    extractGoals(key, kind, start).then(
      (goal) => isWanted && setTold({ asked, goal }),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [asked, key, kind, start, networks]);
  if (told.asked === asked) return told.goal;
  // The stored sleep goal is in seconds: 28800 is 8 hours, or 56 for a week.
  return (key === 'sleep' ? daily / 3600 : daily) * days.length;
}
