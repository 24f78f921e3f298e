import { afterEach, expect, test, vi } from 'vitest';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { ble } from '@/device/ble';
import type { AppStateName } from '@/platform/phonePort';
import { followAppState } from './followAppState';

afterEach(() => void vi.restoreAllMocks());

const atHome = { signedIn: true, connected: true, tab: 'Home', pages: 1 };
const asks = ['refreshHome', 'realStepsMonitor', 'removeRealStepsMonitor'] as const;

test.each<[AppStateName, Partial<typeof atHome>, asked: string[], tip: boolean]>([
  ['active', {}, ['refreshHome', 'realStepsMonitor'], true],
  ['active', { connected: false }, ['realStepsMonitor'], true],
  ['active', { tab: 'Reminder' }, ['realStepsMonitor'], true],
  ['active', { pages: 2 }, ['realStepsMonitor'], true],
  ['active', { signedIn: false }, [], false],
  ['background', { signedIn: false }, ['removeRealStepsMonitor'], false],
])('the app becomes %s with %j', (state, change, expected, tip) => {
  const { signedIn, connected, tab, pages } = { ...atHome, ...change };
  const { dispatch, getState } = createAppStore().store;
  if (signedIn) dispatch(AppActions.account({ status: 'authorized' }));
  dispatch(AppActions.cacheTab(tab));
  dispatch(AppActions.showFotaUpdateTip(false));
  const getRootState = () => ({ routes: Array.from({ length: pages }) }) as never;
  NavigationHelper.registerStackNavigator('App', {}, { getRootState, resetRoot: () => {} });
  vi.spyOn(ble, 'isConnected').mockReturnValue(connected);
  const asked: string[] = [];
  for (const name of asks) vi.spyOn(ble, name).mockImplementation(() => asked.push(name) as never);

  dispatch(followAppState(state));
  const { local, control } = getState();
  expect([local.appState, asked, control.showFotaUpdateTip]).toEqual([state, expected, tip]);
});
