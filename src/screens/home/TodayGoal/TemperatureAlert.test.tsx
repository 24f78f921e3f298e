import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import type { ProductId } from '@/app/config/productIds';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import type { AppDispatch } from '@/app/store/types/RootState';
import { today } from '@/app/utils/dates/days';
import { OverlayHost } from '@/ui';
import { TemperatureAlert } from './TemperatureAlert';

/** The alert of someone who wears the watch and set a limit, and a way to change what it depends on. */
function wear(type: ProductId, highTemp = 38) {
  const { store } = createAppStore();
  const change = (...actions: Parameters<AppDispatch>[0][]) =>
    act(() => {
      for (const action of actions) store.dispatch(action);
    });
  render(
    <Provider store={store}>
      <OverlayHost>
        <TemperatureAlert />
      </OverlayHost>
    </Provider>,
  );
  change(
    AppActions.device.fill({ type, isConnect: true }),
    AppActions.bodyTemperature({ rangeAlert: true, highTemp }),
  );
  const measure = (BODY_TEMPERATURE: number) =>
    change(AppActions.activityHome({ BODY_TEMPERATURE }));
  return { change, measure };
}

const isAlarmed = () => screen.queryByText('HIGH BODY TEMPERATURE') !== null;

test.each<[ProductId, number, number, boolean]>([
  ['virellPlus', 38, 37.5, true],
  ['corvik4', 38, 37.5, false],
  ['corvik4', 38, 38.2, true],
  ['corvik4', 37, 37.3, false],
  ['corvik4', 37, 37.4, true],
])('a %s with the limit %d finds %d too high: %s', (type, limit, degrees, alarmed) => {
  wear(type, limit).measure(degrees);
  expect(isAlarmed()).toBe(alarmed);
});

test('each temperature is told once', () => {
  const { measure } = wear('corvik4');
  measure(38.2);
  fireEvent.click(screen.getByLabelText('OK'));
  measure(37);
  measure(38.2);
  expect(isAlarmed()).toBe(false);
  measure(38.4);
  expect(isAlarmed()).toBe(true);
});

test.each([
  ['the values are being read', AppActions.reload(1), AppActions.reload(-1)],
  [
    'an earlier day is shown',
    AppActions.activityHome({ period: ['2020-02-01'] }),
    AppActions.activityHome({ period: [today()] }),
  ],
  [
    'the watch is away',
    AppActions.device.update({ isConnect: false }),
    AppActions.device.update({ isConnect: true }),
  ],
])('nothing is told while %s', (_, begin, end) => {
  const { change, measure } = wear('corvik4');
  change(begin);
  measure(39);
  expect(isAlarmed()).toBe(false);
  change(end);
  expect(isAlarmed()).toBe(true);
});
