import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { NavigationHelper, type StackNavigator } from './NavigationHelper';
import { navigateAction, replaceAction, resetAction } from './navigationActions';
import type { ParamsOf, Route } from './routes';

let state: PartialState<NavigationState>;

const navigator: StackNavigator = {
  getRootState: () => state as unknown as NavigationState,
  resetRoot: (next) => (state = next),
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

test('a route inside another one is opened through it, and returned to where it is open', () => {
  const Blank = () => null;
  const stackOf = (
    screens: Record<string, ComponentType>,
    { Navigator, Screen } = createStackNavigator(),
  ) =>
    function Pages() {
      return (
        <Navigator>
          {Object.entries(screens).map(([name, screen]) => (
            <Screen key={name} name={name} component={screen} />
          ))}
        </Navigator>
      );
    };
  const History = stackOf({ ScaleHistory: Blank, Information: Blank });
  const Goal = stackOf({ ScaleGoal: Blank, EditGoal: Blank });
  const Tab = createBottomTabNavigator();
  const IoTMain = () => (
    <Tab.Navigator>
      <Tab.Screen name="History" component={History} />
      <Tab.Screen name="Goal" component={Goal} />
    </Tab.Navigator>
  );
  const Root = stackOf({ IoTMain, Update: Blank });
  const container = createNavigationContainerRef();
  render(
    <NavigationContainer ref={container}>
      <Root />
    </NavigationContainer>,
  );
  const root: StackNavigator = {
    getRootState: () => container.getRootState(),
    resetRoot: (next) => container.resetRoot(next),
    navigate: (...where) => container.dispatch(CommonActions.navigate(...where)),
  };
  const register = NavigationHelper.registerStackNavigator;
  register('App', { Update: 1 }, root);
  register('App', { ScaleHistory: 1, Information: 1 }, root, ['IoTMain', 'History']);
  register('App', { EditGoal: 1 }, root, ['IoTMain', 'Goal']);
  /** The pages on the stacks that lead to the one shown. */
  const pages = (of = container.getRootState() as NavigationState | undefined): string[] =>
    of
      ? [
          ...(of.type === 'stack' ? of.routes.map(({ name }) => name) : []),
          ...(of.routes[of.index]?.state
            ? pages(of.routes[of.index]?.state as NavigationState)
            : []),
        ]
      : [];
  const go = <Name extends Route>(route: Name, params?: ParamsOf<Name>) => {
    act(() => run(navigateAction(route, { params })));
    return pages();
  };

  expect(go('Information', { title: ['BMI'] })).toEqual(['IoTMain', 'ScaleHistory', 'Information']);
  expect(container.getCurrentRoute()).toMatchObject({ params: { title: ['BMI'] } });
  expect(go('ScaleHistory')).toEqual(['IoTMain', 'ScaleHistory']);
  expect(go('Update')).toEqual(['IoTMain', 'Update']);
  expect(go('EditGoal')).toEqual(['IoTMain', 'ScaleGoal', 'EditGoal']);
});

test('a route that no stack holds changes nothing', () => {
  run(resetAction('Ebrolt'));
  NavigationHelper.removeStackNavigator('App');
  run(navigateAction('Main'));
  expect(keys()).toEqual(['Launch']);
  expect(NavigationHelper.isHome()).toBe(false);
});
