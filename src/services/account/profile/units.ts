import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { WeatherUnit } from '@/app/store/types/local';
import type { TarvelState } from '@/app/store/types/tarvel';
import { TwoWayMap } from '@/app/utils/TwoWayMap';
import { updateProfileUnit } from './measures';

export { TypesReloadHelper } from '@/sync/home/TypesReloadHelper';
export { getMetricOrImperialUnit } from '@/sync/units/currentUnit';

type BodyCompositionUnit = TarvelState['bodyCompositionUnit'];

export function updateBodyCompostionUnit(unit: BodyCompositionUnit): void {
  stateStore.dispatch(AppActions.bodyCompositionUnit(unit));
}

export const temperatureUnitMap = new TwoWayMap({ Celsius: METRIC, Fahrenheit: IMPERIAL });

// Agreed names without a caller here, all that follows.

export async function updateMetricOrImperialUnit(
  system: MeasurementSystem = METRIC,
): Promise<void> {
  stateStore.dispatch(AppActions.localUnit(system));
  await stateStore.dispatch(updateProfileUnit(system));
}

export const getWeatherUnit = (): WeatherUnit => stateStore.getState().local.weatherConfig.units;

export function updateWeatherUnit(units: WeatherUnit = 'Celsius'): void {
  stateStore.dispatch(AppActions.weatherConfig({ units }));
}

export const getBodyCompostionUnit = (): BodyCompositionUnit =>
  stateStore.getState().iot.tarvel.bodyCompositionUnit;
