/*
 * Runs two real shells, Advanced nested as a page in Settings, against the real reducer and a
 * stubbed navigation object. The tests press rows, send the back key or dispatch actions, then
 * read from the screen which pages and rows are left. The variables connected and focused steer
 * the shells from outside the store, and the mocks count mounts, actions and departures. All of
 * these are set back before each test.
 */
import { NavigationContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { appEvents } from '@/app/events/appEvents';
import { AppActions } from '@/app/store/actions/AppActions';
import { rootReducer } from '@/app/store/rootReducer';
import { OverlayHost } from '../overlays/OverlayHost';
import { createSideTabNavigator } from './createSideTabNavigator';
import type { SideTabOptions } from './SideTabOptions';

/**
 * Read by the filter condition of Goals. It isn't part of the store, so a test changes it first
 * and then dispatches something that makes the shell look again.
 */
let connected: boolean;
const opened = vi.fn();
const find = vi.fn();
const leave = vi.fn();
let focused: boolean;

const page = (tabBarLabel: string, more: Partial<SideTabOptions> = {}) => {
  function Page() {
    // With no dependencies the effect runs once per mount, so the calls of opened list the mounts
    // in order. The mock returns undefined, which leaves the effect without a clean-up.
    useEffect(() => opened(tabBarLabel), []);
    return <Text>{`Page of ${tabBarLabel}`}</Text>;
  }
  // A shell finds a page's options on the component itself, the same place where
  // createSideTabNavigator puts those of a nested shell.
  return Object.assign(Page, {
    navigationOptions: {
      tabBarLabel,
      tabBarIconName: 'set',
      tabBarColor: '#1498c3',
      ...more,
    } as SideTabOptions,
  });
};

const tabBarOptions = { lineWidth: 280, lineSpreadWidth: 112, lineHeight: 60 };
/**
 * Weather and Tracking differ in extrasMode: the tests expect Tracking to be open as soon as
 * Advanced is, without a press.
 */
const Advanced = createSideTabNavigator(
  { Weather: page('Weather'), Tracking: page('Tracking', { extrasMode: true }) },
  { tabBarOptions, notRoot: true },
  'advancedBackPress',
  page('Advanced').navigationOptions,
);
/**
 * The routes begin with Goals, the order with Profile, so the expected rows show that the order
 * decides. Find has a press action of its own and never opens a page here.
 */
const Settings = createSideTabNavigator(
  {
    Goals: page('Goals', { filterCondition: () => connected }),
    Find: page('Find', { tabBarOnPress: find }),
    Profile: page('Profile'),
    Advanced,
  },
  { tabBarOptions, order: ['Profile', 'Goals', 'Find', 'Advanced'] },
  'settingBackPress',
);

function open() {
  const store = configureStore({
    reducer: rootReducer,
    // Redux Toolkit's development checks would walk the whole state around each action, and these
    // tests don't need them.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  store.dispatch(AppActions.account({ status: 'authorized' }));
  store.dispatch(AppActions.deviceCategory('WATCH'));
  store.dispatch(AppActions.device.update({ isConnect: true }));
  // isFocused reads the variable when it is called, so a test can hide the shell without rendering
  // again.
  const navigation = { goBack: leave, canGoBack: () => true, isFocused: () => focused };
  render(
    <Provider store={store}>
      <NavigationContext.Provider value={navigation as never}>
        <OverlayHost>
          <Settings />
        </OverlayHost>
      </NavigationContext.Provider>
    </Provider>,
  );
  return store;
}

const rows = () => screen.getAllByRole('button').map(({ ariaLabel }) => ariaLabel);
/**
 * The list is drawn before the page, so the first match is the row, even if the page holds a
 * button of the same name.
 */
const press = (name: string) => fireEvent.click(screen.getAllByRole('button', { name })[0]!);
const back = () => fireEvent.keyDown(document, { key: 'Escape' });
const shown = (name: string) => screen.queryByText(`Page of ${name}`) !== null;

beforeEach(() => {
  connected = true;
  focused = true;
  vi.clearAllMocks();
});

test('a page is made anew at each opening, and an action leaves it open', () => {
  open();
  expect(rows()).toEqual(['Profile', 'Goals', 'Find', 'Advanced', 'CLOSE']);
  expect(shown('Profile')).toBe(false);
  press('Goals');
  press('Find');
  expect([find.mock.calls.length, shown('Goals')]).toEqual([1, true]);
  press('Goals');
  expect(shown('Goals')).toBe(false);
  press('Goals');
  press('Profile');
  expect(shown('Goals')).toBe(false);
  // Goals was mounted, closed by a second press and mounted again, then replaced by Profile: three
  // mounts. The press on Find in between added none.
  expect(opened.mock.calls.flat()).toEqual(['Goals', 'Goals', 'Profile']);
});

test('the back key closes one page after the other, then leaves; hidden, the shell lets it pass', () => {
  open();
  press('Advanced');
  expect(shown('Tracking')).toBe(true);
  press('Weather');
  // The key reaches an unfocused shell and must change nothing; the same key closes Weather once
  // the focus is back.
  focused = false;
  back();
  expect(shown('Weather')).toBe(true);
  focused = true;
  back();
  // Closing Weather uncovers Tracking, the page that Advanced began with. The next key closes that
  // without leaving, and only the one after it leaves Settings.
  expect([shown('Weather'), shown('Tracking')]).toEqual([false, true]);
  back();
  expect([shown('Tracking'), leave.mock.calls.length]).toEqual([false, 0]);
  back();
  expect(leave).toHaveBeenCalledOnce();
});

test('a watch that goes closes the page and takes its rows along', () => {
  const store = open();
  press('Goals');
  connected = false;
  // Goals loses its row through the filter, and its page closes with the connection.
  act(() => void store.dispatch(AppActions.device.update({ isConnect: false })));
  expect(shown('Goals')).toBe(false);
  expect(rows()).toEqual(['Profile', 'Find', 'Advanced', 'CLOSE']);
  press('Profile');
  act(() => void store.dispatch(AppActions.device.update({ isConnect: true })));
  // For this category a device that disconnects leaves the page open; it is the change of the
  // other connection, kept under ebrolt, that closes it.
  act(() => void store.dispatch(AppActions.deviceCategory('EARBUDS')));
  act(() => void store.dispatch(AppActions.device.update({ isConnect: false })));
  expect(shown('Profile')).toBe(true);
  act(() => void store.dispatch(AppActions.ebroltCurrentDevice({ isConnect: true })));
  expect(shown('Profile')).toBe(false);
});

test('behind another tab the settings event closes a page and leaves nothing', () => {
  open();
  press('Profile');
  // Unlike the back key, the event works on a shell without focus. With no page left to close, a
  // second one must not turn into a departure.
  focused = false;
  act(() => appEvents.emit('settingsPressed'));
  expect(shown('Profile')).toBe(false);
  act(() => appEvents.emit('settingsPressed'));
  expect(leave).not.toHaveBeenCalled();
});

test('after a sign-out the shell stays as it was', () => {
  const store = open();
  press('Profile');
  // The sign-out comes first. The disconnection after it would otherwise close the page and drop
  // the Goals row, as in the test of the watch above.
  act(() => void store.dispatch(AppActions.account({ status: 'Unauthorized' })));
  connected = false;
  act(() => void store.dispatch(AppActions.device.update({ isConnect: false })));
  expect([shown('Profile'), rows().includes('Goals')]).toEqual([true, true]);
});
