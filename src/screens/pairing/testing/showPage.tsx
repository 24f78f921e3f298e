import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { AlertProvider } from '@/ui';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { atRest } from '../../../../sim/testing/atRest';

const Stack = createStackNavigator();

/** Draws the page over an empty one, to which it can go back. */
export function showPage(store: object, Page: ComponentType, params?: object): void {
  const routes = [{ name: 'Before' }, { name: 'Page', params }];
  render(
    <Provider store={store as never}>
      <OverlayHost>
        <AlertProvider>
          <NavigationContainer initialState={{ index: 1, routes }}>
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="Before">{() => null}</Stack.Screen>
              <Stack.Screen name="Page" component={Page} />
            </Stack.Navigator>
          </NavigationContainer>
        </AlertProvider>
      </OverlayHost>
    </Provider>,
  );
}

/** Presses once the app is at rest. Of several buttons of that name, the one that lies on top. */
export async function press(name: string): Promise<void> {
  await atRest(1, act);
  const button = (await screen.findAllByRole('button', { name })).at(-1);
  await act(async () => void (button && fireEvent.click(button)));
}
