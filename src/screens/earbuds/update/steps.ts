import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import type { ParamsOf, Route } from '@/app/navigation/routes';
import { stateStore } from '@/app/store/stateStore';
import { OryneOtaManager } from '@/services/earbuds/OryneOtaManager';

export const open = <Name extends Route>(page: Name, params?: ParamsOf<Name>): void =>
  stateStore.dispatch(navigateAction(page, { params }));

export const leaveUpdate = (): void => stateStore.dispatch(resetAction('OryneOTAMain'));

/** A page stays about the earbud that it was opened for. */
export const useSide = () => useState(() => OryneOtaManager.manager().side)[0];

/**
 * Asks when the page opens, and again when told to; nothing while it waits. Goes on once, as soon as the page is in front;
 * one that was left goes nowhere.
 */
export function useOutcome<Outcome>(
  ask: () => Promise<Outcome>,
  goOn: (outcome: Outcome) => void,
): [outcome: Outcome | undefined, again: () => void] {
  const isFocused = useIsFocused();
  const [outcome, setOutcome] = useState<Outcome>();
  const begin = useEffectEvent(ask);
  useEffect(() => {
    if (outcome !== undefined) return undefined;
    let isWanted = true;
    void begin().then((told) => isWanted && setOutcome(told));
    return () => {
      isWanted = false;
    };
  }, [outcome]);

  const hasGoneOn = useRef(false);
  const follow = useEffectEvent(goOn);
  useEffect(() => {
    if (outcome === undefined) hasGoneOn.current = false;
    else if (isFocused && !hasGoneOn.current) {
      hasGoneOn.current = true;
      follow(outcome);
    }
  }, [outcome, isFocused]);
  return [outcome, () => setOutcome(undefined)];
}
