import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { isDelaySync } from '@/device/linkState';
import { openApp } from '@/sync/testing/openApp';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { showPage } from '../testing/showPage';
import { PairingDone } from './PairingDone';

afterEach(() => void vi.useRealTimers());

it('a pairing with a watch that has gone silent can be left, and leaves no watch behind', async () => {
  newPhone();
  const app = await openApp('someone', 'token');
  const watch = thePhone().devices.get('Corvik4 9B1C');
  watch.nextCall('never answers', 'isBoxOpened');
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const params = { device: watch.record, type: watch.productId, isSetting: true };
  showPage(app, PairingDone, params);
  await vi.waitFor(() => expect(watch.got('isBoxOpened')).toHaveLength(1));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await act(() => vi.advanceTimersByTimeAsync(31_000));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));

  await vi.waitFor(() => expect(thePhone().devices.linked).toBeUndefined());
  await vi.waitFor(() => expect(app.getState().local.device.name).toBeUndefined());
  expect(app.getState().local.deviceStorage).toEqual([]);
  expect(isDelaySync()).toBe(false);
});

it('Android gives up a Corvik3 that is not linked when the app leaves the front', async () => {
  newPhone({ os: 'android' });
  const app = await openApp('someone', 'token');
  const watch = thePhone().devices.get('Corvik3 D2F5');
  vi.useFakeTimers({ shouldAdvanceTime: true });
  showPage(app, PairingDone, { device: watch.record, type: watch.productId, linkConfirm: true });
  await vi.waitFor(() => expect(watch.asks).toBe(true));
  act(() => thePhone().set({ appState: 'background' }));
  await screen.findByText('FAILED');
  await vi.waitFor(() => expect(watch.isLinked).toBe(false));
  expect(app.getState().control.loading).toBe(1);
  await act(() => vi.advanceTimersByTimeAsync(11_000));
  expect(app.getState().control.loading).toBe(0);
});
