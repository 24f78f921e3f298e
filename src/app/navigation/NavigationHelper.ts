import type { NavigationState, PartialState } from '@react-navigation/native';
import type { Route } from './routes';

type Params = object | undefined;

export interface RouteEntry {
  name: string;
  key: string;
  params?: Params;
}

/** What the registry needs of a navigator: its list of routes, and a way to set another. */
export interface StackNavigator {
  getRootState: () => NavigationState | undefined;
  resetRoot: (state: PartialState<NavigationState>) => void;
  /** Opens a screen within a route of the stack; with `pop` it returns to that route when it is open. */
  navigate?: (route: string, params?: Params, how?: { pop: boolean }) => void;
}

/** Where a route stands that belongs to a navigator inside one of the stack's routes. */
export type NestedPath = string[];

interface Owner {
  stack: string;
  within?: NestedPath;
}

const stacks = new Map<string, StackNavigator>();
const owners = new Map<string, Owner>();

/** Knows which stack holds a route, so that anyone can go to it by name. */
export const NavigationHelper = {
  registerStackNavigator(
    name: string,
    routes: Partial<Record<Route, unknown>>,
    navigator: StackNavigator,
    within?: NestedPath,
  ): void {
    stacks.set(name, navigator);
    for (const route of Object.keys(routes)) owners.set(route, { stack: name, within });
  },

  removeStackNavigator(name: string): void {
    stacks.delete(name);
  },

  /** The navigator that holds the route, and the way to it inside. */
  find(route: Route): { navigator: StackNavigator; within?: NestedPath } | undefined {
    const owner = owners.get(route);
    const navigator = owner && stacks.get(owner.stack);
    return navigator && { navigator, within: owner.within };
  },

  /** Whether nothing lies above the first page of the root stack. */
  isHome: (): boolean => stacks.get('App')?.getRootState()?.routes.length === 1,
};
