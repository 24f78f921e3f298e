import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import { stateStore } from '@/app/store/stateStore';
import { OryneOtaManager } from '@/services/earbuds/OryneOtaManager';

export const open = (page: string, params?: object): void =>
  stateStore.dispatch(navigateAction(page, { params }));

export const leaveUpdate = (): void => stateStore.dispatch(resetAction('OryneOTAMain'));

/** A page stays about the earbud that it was opened for. */
export const useSide = () => useState(() => OryneOtaManager.manager().side)[0];

/** Asks when the page opens, and again when told to; nothing while it waits. A page that was left goes nowhere. */
export function useOutcome<Outcome>(
  ask: () => Promise<Outcome>,
  goOn: (outcome: Outcome) => void,
): [outcome: Outcome | undefined, again: () => void] {
  const navigation = useNavigation();
  const [outcome, setOutcome] = useState<Outcome>();
  const begin = useEffectEvent(ask);
  const hear = useEffectEvent((told: Outcome) => {
    setOutcome(told);
    if (navigation.isFocused()) goOn(told);
  });
  useEffect(() => {
    if (outcome !== undefined) return undefined;
    let isWanted = true;
    void begin().then((told) => isWanted && hear(told));
    return () => {
      isWanted = false;
    };
  }, [outcome]);
  return [outcome, () => setOutcome(undefined)];
}
