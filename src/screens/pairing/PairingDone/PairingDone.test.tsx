import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, expect, it, vi } from 'vitest';
import { isDelaySync } from '@/device/linkState';
import { openApp } from '@/sync/testing/openApp';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { PairingDone } from './PairingDone';

afterEach(() => void vi.useRealTimers());

const Stack = createStackNavigator();

it('a pairing with a watch that has gone silent can be left, and leaves no watch behind', async () => {
  newPhone();
  const app = await openApp('someone', 'token');
  const watch = thePhone().devices.get('Corvik4 9B1C');
  watch.nextCall('never answers', 'isBoxOpened');
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const params = { device: watch.record, type: watch.productId, isSetting: true };
  const routes = [{ name: 'Before' }, { name: 'PairingDone', params }];
  render(
    <Provider store={app as never}>
      <NavigationContainer initialState={{ index: 1, routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Before">{() => null}</Stack.Screen>
          <Stack.Screen name="PairingDone" component={PairingDone} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await vi.waitFor(() => expect(watch.got('isBoxOpened')).toHaveLength(1));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await act(() => vi.advanceTimersByTimeAsync(31_000));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));

  await vi.waitFor(() => expect(thePhone().devices.linked).toBeUndefined());
  await vi.waitFor(() => expect(app.getState().local.device.name).toBeUndefined());
  expect(app.getState().local.deviceStorage).toEqual([]);
  expect(isDelaySync()).toBe(false);
});
