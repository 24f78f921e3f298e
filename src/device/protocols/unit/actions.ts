import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { needs } from '../../needs';
import { isHalvo } from '../../products';
import { quietly } from '../../quietly';
import { SharedValue } from '../../sharedValue';
import { syncTimeFormat } from '../timeFormat/actions';
import { UnitEvent, UnitProtocol } from './UnitProtocol';

const PROTOCOL = 'IUnitProtocol';

const systemOf = (isMetric: boolean): MeasurementSystem => (isMetric ? METRIC : IMPERIAL);
const current = () => stateStore.getState().local;
const shared = new SharedValue(() => current().unit);

export const setUnitAction = AppActions.localUnit;

export const setUnit = canActive(
  quietly(async (system: MeasurementSystem) => {
    await UnitProtocol.setUnit(system !== IMPERIAL);
    shared.note(system);
  }),
  PROTOCOL,
);

export const syncUnit = canActive(() => setUnit(current().unit), PROTOCOL);

/** The app, the account's profile and the watch's own clock follow the watch. */
async function bleUpdateUnit(isMetric: boolean): Promise<void> {
  const system = systemOf(isMetric);
  stateStore.dispatch(setUnitAction(system));
  shared.note();
  void syncTimeFormat();
  await stateStore.dispatch(needs.updateProfileUnit(system, false));
}

export const unitMonitor = canActive(
  () => addBleListeners(BLE_LISTENER.UNIT, UnitEvent.addListener(bleUpdateUnit)),
  PROTOCOL,
);

/** Follows the one watch that doesn't tell when its unit is changed. */
export const unitGet = canActive(async () => {
  if (!isHalvo(current().device.type)) return;
  const isMetric = await shared.ask(() => UnitProtocol.getUnit());
  if (isMetric !== undefined && systemOf(isMetric) !== current().unit)
    await bleUpdateUnit(isMetric);
}, PROTOCOL);
