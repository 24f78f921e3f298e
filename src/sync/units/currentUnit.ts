import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { stateStore } from '@/app/store/stateStore';

/** Of height, weight and distance. */
export const getMetricOrImperialUnit = (): MeasurementSystem => stateStore.getState().local.unit;

const isImperial = () => getMetricOrImperialUnit() === IMPERIAL;
const imperialNames = ['IMPERIAL', '°F', 'Lb', 'fahrenheit'];

/** The measurement system in the words of whoever shows it. Temperatures follow it too. */
export const currentUnit = {
  unit: (): MeasurementSystem => getMetricOrImperialUnit(),
  show: () => (isImperial() ? '°F' : '°C'),
  weatherUnitInFull: () => (isImperial() ? 'fahrenheit' : 'celsius'),
  isFahrenheit: (): boolean => isImperial(),
  weightUnitShow: () => (isImperial() ? 'Lb' : 'Kg'),
  /** 0 is metric, 1 imperial: of a unit that a text names, or of the system. */
  unitInt: (text?: string): 0 | 1 => {
    const isOther = text
      ? imperialNames.some((name) => text.includes(name))
      : getMetricOrImperialUnit() !== METRIC;
    return isOther ? 1 : 0;
  },
};
