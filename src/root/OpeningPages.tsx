import type { NavigationState, PartialState } from '@react-navigation/native';
import { useState, type PropsWithChildren } from 'react';
import { JustOpened } from '@/ui/basics/JustOpened';

type State = NavigationState | PartialState<NavigationState>;

/** The pages of all stacks. Tabs are none, and the first page of an inner stack came with the page that holds it. */
function pagesIn({ type = 'stack', routes }: State, isInner = false): string[] {
  return routes.flatMap(({ name, key, state }, at) => [
    ...(type === 'stack' && (at > 0 || !isInner) ? [`${name} ${key}`] : []),
    ...(state ? pagesIn(state, true) : []),
  ]);
}

/** A page that comes to the front, new or uncovered, takes no press at first, on whichever stack. The app's first page follows no press. */
export function OpeningPages({ state, children }: PropsWithChildren<{ state: State }>) {
  const pages = pagesIn(state);
  const [known, setKnown] = useState({ pages, openings: 0 });
  if (pages.length !== known.pages.length || pages.some((page) => !known.pages.includes(page)))
    setKnown({ pages, openings: known.openings + 1 });
  return (
    <>
      {children}
      {known.openings > 0 && <JustOpened key={known.openings} />}
    </>
  );
}
