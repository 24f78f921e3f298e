import type { NavigationState, PartialState } from '@react-navigation/native';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { NavigationHelper, type StackNavigator } from './NavigationHelper';
import { navigateAction, replaceAction, resetAction } from './navigationActions';

let state: PartialState<NavigationState>;
const opened: unknown[] = [];

const navigator: StackNavigator = {
  getRootState: () => state as unknown as NavigationState,
  resetRoot: (next) => (state = next),
  navigate: (...args) => opened.push(args),
};

const run = (operation: ReturnType<typeof navigateAction>) =>
  operation(undefined as never, undefined as never);
const keys = () => state.routes.map(({ key }) => key);

beforeEach(() => {
  state = { index: 0, routes: [{ name: 'Launch', key: 'Launch' }] };
  NavigationHelper.registerStackNavigator('App', { Main: 1, Update: 1, IoTMain: 1 }, navigator);
});
afterEach(() => NavigationHelper.removeStackNavigator('App'));

test('a route on the stack is returned to, another key makes another entry', () => {
  run(resetAction('Main'));
  expect(keys()).toEqual(['Main']);
  expect(NavigationHelper.isHome()).toBe(true);
  run(navigateAction('Update', { params: { type: 'halvo' } }));
  run(navigateAction('Update', { routeKey: 'second' }));
  expect(keys()).toEqual(['Main', 'Update', 'second']);
  run(navigateAction('Update', { params: { isFromOpenBox: true } }));
  expect(keys()).toEqual(['Main', 'Update']);
  expect(state.routes[1]?.params).toEqual({ type: 'halvo', isFromOpenBox: true });
  run(replaceAction('IoTMain', { oldRouteKey: 'Update' }));
  expect(keys()).toEqual(['Main', 'IoTMain']);
});

test('a route inside another one is opened through it', () => {
  const within = ['IoTMain', 'MyMain'];
  NavigationHelper.registerStackNavigator('App', { ScaleChart: 1 }, navigator, within);
  run(navigateAction('ScaleChart', { params: { type: 'fat' } }));
  expect(opened).toEqual([
    ['IoTMain', { screen: 'MyMain', params: { screen: 'ScaleChart', params: { type: 'fat' } } }],
  ]);
});

test('a route that no stack holds changes nothing', () => {
  run(resetAction('Ebrolt'));
  NavigationHelper.removeStackNavigator('App');
  run(navigateAction('Main'));
  expect(keys()).toEqual(['Launch']);
  expect(NavigationHelper.isHome()).toBe(false);
});
