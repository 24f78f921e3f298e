import type { NavigationState, PartialState } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { FrontGuard } from '@/ui/basics/JustOpened';

type State = NavigationState | PartialState<NavigationState>;

/** The pages of all stacks. Tabs are none, and the first page of an inner stack came with the page that holds it. */
function pagesIn({ type = 'stack', routes }: State, isInner = false): string[] {
  return routes.flatMap(({ name, key, state }, at) => [
    ...(type === 'stack' && (at > 0 || !isInner) ? [`${name} ${key}`] : []),
    ...(state ? pagesIn(state, true) : []),
  ]);
}

/** A page that comes to the front, new or uncovered, takes no press at first, on whichever stack. */
export const OpeningPages = ({ state, children }: PropsWithChildren<{ state: State }>) => (
  <>
    {children}
    <FrontGuard front={pagesIn(state).sort().join()} />
  </>
);
