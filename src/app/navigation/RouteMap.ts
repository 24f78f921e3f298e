import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { Route } from './routes';

export interface RouteConfig {
  /** A component of any props: those that the navigator gives, or none. */
  screen: (props: never) => ReactNode;
  options?: StackNavigationOptions;
}

/** The screens of one part of the app, by route name. */
export type RouteMap = Partial<Record<Route, RouteConfig>>;
