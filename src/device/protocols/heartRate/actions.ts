/*
 * Moves heart rate settings between the watch and the store. Reads write what the watch answers
 * into the store; writes go to the watch first and reach the store only once it has taken them.
 * The values to choose from are kept in `heartAlert`, the chosen ones in the `heartRate` setting.
 */
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { HeartRateProtocol } from './HeartRateProtocol';

const PROTOCOL = 'IHeartRateProtocol';

/** Blocks the screen while it runs. */
const asked = <Args extends unknown[]>(work: (...args: Args) => Promise<void>) =>
  canActive(quietly(work), PROTOCOL, true);

export const setHeartAlert = AppActions.heartAlert;

/** Reads what the watch lets its wearer choose from. */
export const getHeartAlertConfig = asked(async () => {
  // If one of the three fails, nothing is stored, so the choices never come from a partial answer.
  const [min, max, interval] = await Promise.all([
    HeartRateProtocol.getAlertMinConfig(),
    HeartRateProtocol.getAlertMaxConfig(),
    HeartRateProtocol.getTimerIntervalConfig(),
  ]);
  // Read after the wait, so that a change made meanwhile isn't overwritten with older values.
  const { heartAlert } = stateStore.getState().local;
  // Fields the watch sends replace the stored ones; the others in each group stay.
  stateStore.dispatch(
    setHeartAlert({
      minAlert: { ...heartAlert.minAlert, ...min },
      maxAlert: { ...heartAlert.maxAlert, ...max },
      interval: { ...heartAlert.interval, ...interval },
    }),
  );
});

export const getHeartRateConfig = asked(async () => {
  // Alert and timer are stored together, or not at all when either read fails.
  const [alert, timer] = await Promise.all([
    HeartRateProtocol.getAlert(),
    HeartRateProtocol.getTimer(),
  ]);
  storeSetting('heartRate', {
    autoTrack: timer.isEnable,
    every: timer.interval,
    hrRangeAlert: alert.isEnable,
    lowHr: alert.minRate,
    highHr: alert.maxRate,
  });
});

export const setHrAlertConfig = asked(
  async (on: boolean, low: number | string, high: number | string) => {
    // Pickers may give texts, the watch takes whole numbers: '120' becomes 120 and '50.5' becomes
    // 50.
    const [minRate, maxRate] = [parseInt(String(low), 10), parseInt(String(high), 10)];
    // Must come before the store: when the watch refuses, the app keeps showing the old limits.
    await HeartRateProtocol.setAlert({ isEnable: on, minRate, maxRate });
    storeSetting('heartRate', { hrRangeAlert: on, lowHr: minRate, highHr: maxRate });
  },
);

export const setHrTimerConfig = asked(async (on: boolean, seconds: number | string) => {
  // Converted once, so that watch and store get the same number: '600' becomes 600 in both.
  const interval = Number(seconds);
  await HeartRateProtocol.setTimer({ isEnable: on, interval });
  storeSetting('heartRate', { autoTrack: on, every: interval });
});

export const isSupportHeartRateAlert = canActive(
  (): boolean => {
    try {
      return HeartRateProtocol.isSupportHeartRateAlert();
    } catch {
      // A specification that can't be asked counts as support, so the alert isn't hidden for lack
      // of an answer.
      return true;
    }
  },
  PROTOCOL,
  true,
);
