import { Keyboard } from 'react-native';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { hostOS } from '@/platform/host';
import { NavigationHelper, type RouteEntry } from './NavigationHelper';
import type { ParamsOf, Route, StackRoute } from './routes';

interface Options<Name extends Route = Route> {
  /** Another key than the route's name makes another entry of the same route. */
  routeKey?: string;
  params?: ParamsOf<Name>;
}

type Entries = readonly RouteEntry[];

/** Gives the stack that holds the route another list of entries. A route that no stack holds is not gone to. */
function change(route: Route, entries: (current: Entries) => Entries): void {
  const navigator = NavigationHelper.find(route)?.navigator;
  if (!navigator) return;
  Keyboard.dismiss();
  const current = (navigator.getRootState()?.routes ?? []) as Entries;
  const routes = [...entries(current)];
  navigator.resetRoot({ index: routes.length - 1, routes });
}

/** A stack goes back to a page that it holds, and one that isn't drawn yet begins with its first page below. */
const returning = { pop: true, initial: false };

/** The route inside the pages that hold it, as the navigator wants to be told. */
const inside = (path: string[], name: string, params?: object): object =>
  path.reduceRight<object>((deeper, screen) => ({ screen, params: deeper, ...returning }), {
    screen: name,
    params,
    merge: true,
    ...returning,
  });

function goTo(name: Route, { routeKey: key = name, params }: Options = {}): void {
  const found = NavigationHelper.find(name);
  if (found?.within) {
    const [outermost, ...path] = found.within;
    Keyboard.dismiss();
    if (outermost) found.navigator.navigate?.(outermost, inside(path, name, params), { pop: true });
    return;
  }
  change(name, (current) => {
    const position = current.findIndex((entry) => entry.key === key);
    const below = position < 0 ? current : current.slice(0, position);
    const entry = current[position] ?? { name, key };
    return [...below, { ...entry, params: { ...entry.params, ...params } }];
  });
}

/** Goes to a route: back to its entry when it is on the stack, else to a new one on top. */
export const navigateAction =
  <Name extends Route>(name: Name, options?: Options<Name>): StoreOperation =>
  () =>
    goTo(name, options);

/** Goes back to a route, if the stack still holds it. */
export const returnAction =
  (name: StackRoute): StoreOperation =>
  () =>
    change(name, (current) => {
      const position = current.findIndex((entry) => entry.key === name);
      return position < 0 ? current : current.slice(0, position + 1);
    });

// An agreed name without a caller here.
/** Puts another route in the place of an entry. */
export const replaceAction =
  <Name extends StackRoute>(
    name: Name,
    { oldRouteKey, routeKey = name, params }: Options<Name> & { oldRouteKey?: string } = {},
  ): StoreOperation =>
  () =>
    change(name, (current) =>
      current.map((entry) => (entry.key === oldRouteKey ? { name, key: routeKey, params } : entry)),
    );

export const navigationActionBasedOnPlatform =
  <Name extends Route>(android: Name, ios: Name, options?: Options<Name>): StoreOperation =>
  () =>
    goTo(hostOS() === 'android' ? android : ios, options);

/** Makes the route's stack that one route. */
export const resetAction =
  <Name extends StackRoute>(
    name: Name,
    routeKey: string = name,
    params?: ParamsOf<Name>,
  ): StoreOperation =>
  () =>
    change(name, () => [{ name, key: routeKey, params }]);

/** Remembers the main tab that is shown. */
export const cacheTabAction =
  (tab: string): StoreOperation =>
  (dispatch, getState) => {
    if (getState().cache.cacheTab !== tab) dispatch(AppActions.cacheTab(tab));
  };
