/*
 * Keeps the temperature settings in the store in step with the watch and hands readings on. A read
 * stores the timer and the alert together; a change goes to the watch first and into the store
 * only once it was accepted. Readings come by the event or from the history, and both ways end in
 * the same listener of needs.
 */
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { BodyTempSettings } from '@/app/store/types/local';
import { anyToFloat } from '@/app/utils/numbers/rounding';
import { canActive } from '../../canActive';
import type { BodyTemperatureAlert, BodyTemperatureTimer } from '../../contract/measuring';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { needs } from '../../needs';
import { quietly } from '../../quietly';
import { wearer } from '../../wearer';
import { BodyTemperatureEvent, BodyTemperatureProtocol } from './BodyTemperatureProtocol';

const PROTOCOL = 'IBodyTemperatureProtocol';

/** The limit as a watch tells it. One that was set in °F has more decimals: it stays, as far as the watch still holds it. */
function limitOf({ alertRate }: BodyTemperatureAlert): number {
  // With 38.33 stored (101 °F) and 38.3 told, both are 38.3 at one decimal, so 38.33 stays. If the
  // watch tells 38.5, the result is 38.5.
  const { highTemp } = stateStore.getState().local.bodyTemp;
  const told = anyToFloat(alertRate, 1);
  return anyToFloat(highTemp, 1) === told ? highTemp : told;
}

const store = (settings: Partial<BodyTempSettings>) =>
  stateStore.dispatch(AppActions.bodyTemperature(settings));

/** Nothing when the watch doesn't answer. */
export const getBodyTempConfig = canActive(
  async (): Promise<[BodyTemperatureTimer, BodyTemperatureAlert] | undefined> => {
    try {
      // When either question fails, both answers are dropped, so the store is not given a timer
      // without its alert.
      const [timer, alert] = await Promise.all([
        BodyTemperatureProtocol.getTimer(),
        BodyTemperatureProtocol.getAlert(),
      ]);
      store({
        autoTrack: timer.isEnable,
        every: timer.interval,
        rangeAlert: alert.isEnable,
        highTemp: limitOf(alert),
      });
      return [timer, alert];
    } catch {
      return undefined;
    }
  },
  PROTOCOL,
  true,
);

/** An interval of 0 has the watch measure once, now. */
export const setBodyTempTimerConfig = canActive(
  quietly(async (on: boolean, minutes: number | string) => {
    // The minutes may come as text; as a number, "0" is also caught by the comparison below.
    const interval = Number(minutes);
    await BodyTemperatureProtocol.setTimer({ isEnable: on, interval });
    // A single measurement is no schedule: storing its 0 would overwrite the interval that was
    // kept.
    if (interval !== 0) store({ autoTrack: on, every: interval });
  }),
  PROTOCOL,
  true,
);

export const setBodyTempAlertConfig = canActive(
  quietly(async (on: boolean, celsius: number | string) => {
    const alertRate = Number(celsius);
    await BodyTemperatureProtocol.setAlert({ isEnable: on, alertRate });
    store({ rangeAlert: on, highTemp: alertRate });
  }),
  PROTOCOL,
  true,
);

export const bodyTempMonitor = canActive(() => {
  const listener = BodyTemperatureEvent.addListener((readings) =>
    needs.bodyTemperatureListener(readings),
  );
  addBleListeners(BLE_LISTENER.BODY_TEMP, listener);
}, PROTOCOL);

const read = quietly(async () => {
  // The wearer is asked for before the history is awaited, as the read may take a while.
  const from = wearer();
  await needs.bodyTemperatureListener(await BodyTemperatureProtocol.getHistory(), from);
});

/** The readings follow by themselves. */
export const getBodyTempHistory = canActive(() => void read(), PROTOCOL);
