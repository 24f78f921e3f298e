/*
 * Lets the user set how often the watch measures body temperature and when it alerts. The page
 * shows what the watch told, as held by useFromWatch, and sends each change back through change.
 * The watch works in Celsius throughout; the unit in the local state only decides how the alert
 * limit is shown and picked. The row for units goes to the store instead of through change.
 */
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { IMPERIAL } from '@/app/config/measurement';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { range } from '@/app/utils/lists/ranges';
import { ble } from '@/device/ble';
import { isVirell, isVirellPlus } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import {
  CustomScollLimitPicker,
  CustomScollPicker,
  FormPage,
  PopupFormItem,
  SwitchContent,
} from '@/screens/shared/form';
import { unitTransverter } from '@/sync/units/unitTransverter';
import { changeUnit } from '../parts/changeUnit';
import { useFromWatch } from '../parts/useWatchSetting';
import { sideTab } from '../sideTab';
import { minutesText } from '../parts/wheelItems';

const same = (degrees: number) => degrees;

const scales = {
  celsius: { minNum: 38, maxNum: 41, fromCelsius: same, toCelsius: same },
  fahrenheit: {
    minNum: 100.4,
    maxNum: 105.8,
    fromCelsius: unitTransverter.celsiusToFahrenheit,
    toCelsius: unitTransverter.fahrenheitToCelsius,
  },
};

/**
 * The space after the point is part of the picker's text, and setHigh has to take it out again.
 */
const tenthText = (tenth: number | string) => `. ${tenth}`;

/** Five minutes is for trying the watch out. */
const everyOptions = (isProduction: boolean) =>
  [...(isProduction ? [] : [5]), 30, 60, 180, 360].map(minutesText);

const temperatureOf = ({ local }: RootState) => local.bodyTemp;

/**
 * Builds a new object on each call, so it needs shallowEqual to spare the page needless renders.
 * That works because scale is one of two constant objects.
 */
const shownOf = ({ local }: RootState) => ({
  type: local.device.type,
  isProduction: local.env,
  units: local.weatherConfig.units,
  scale: local.unit === IMPERIAL ? scales.fahrenheit : scales.celsius,
});

/** How often the watch measures the body's temperature, and above which it alerts. */
function BodyTemperaturePage() {
  const dispatch = useDispatch<AppDispatch>();
  const shown = useSelector(shownOf, shallowEqual);
  const { type, units, scale } = shown;
  const { held, mayOpen, change } = useFromWatch(temperatureOf, ble.getBodyTempConfig);
  const { autoTrack, every, rangeAlert, highTemp } = held;

  const { minNum, maxNum } = scale;
  // toFixed makes sure that there is a tenth to split off: 39 becomes "39.0", and so "39" and ".
  // 0".
  const [whole = '', tenth = ''] = scale.fromCelsius(highTemp).toFixed(1).split('.');
  const high = [whole, tenthText(tenth)];
  const setHigh = (texts: string[]) => {
    // The chosen "39" and ". 5" join to "39. 5", which becomes a number only without the space.
    const degrees = Number(texts.join('').replace(' ', ''));
    // One command carries both the switch and the limit, so the switch is taken from now, the
    // state at the time of the change, to send it back unaltered.
    change((now) => ble.setBodyTempAlertConfig(now.rangeAlert, scale.toCelsius(degrees)));
  };

  // Every is shown only while automatic tracking is on, and the limit only while the alert is on
  // and the model isn't a virell. An interval is chosen as text, and parseInt gets the number back
  // from it, as 30 from "30 min".
  return (
    <FormPage mayOpen={mayOpen}>
      <SwitchContent
        label={i18n.t('settingsLabel.autoTrack')}
        value={autoTrack}
        onConfirm={(on) => change((now) => ble.setBodyTempTimerConfig(on, now.every))}
      />
      {autoTrack && (
        <PopupFormItem
          iLabel={i18n.t('Every')}
          value={[minutesText(every)]}
          displayValue={minutesText(every)}
          component={CustomScollPicker}
          componentOptions={everyOptions(shown.isProduction)}
          onConfirm={([text = '']) =>
            change((now) => ble.setBodyTempTimerConfig(now.autoTrack, parseInt(text, 10)))
          }
        />
      )}
      <SwitchContent
        label={i18n.t(isVirell(type) ? 'Alert' : 'Range_Alert')}
        value={rangeAlert}
        onConfirm={(on) => change((now) => ble.setBodyTempAlertConfig(on, now.highTemp))}
      />
      {rangeAlert && !isVirell(type) && (
        <PopupFormItem
          iLabel={i18n.t('high')}
          value={high}
          displayValue={high.join('')}
          component={CustomScollLimitPicker}
          componentOptions={[
            range(Math.floor(minNum), Math.floor(maxNum) + 1).map(String),
            range(10).map(tenthText),
          ]}
          minNum={minNum}
          maxNum={maxNum}
          onConfirm={setHigh}
        />
      )}
      {isVirellPlus(type) && (
        <PopupFormItem
          label="units"
          options={['Fahrenheit', 'Celsius'] as const}
          value={units}
          onConfirm={(chosen) => chosen === units || dispatch(changeUnit(chosen))}
        />
      )}
    </FormPage>
  );
}

export const bodyTemperature = sideTab(BodyTemperaturePage, () => ({
  tabBarIconName: 'bodyTemperature',
  tabBarColor: '#fc330b',
  tabBarLabel: i18n.t('BODY_TEMPERATURE'),
  filterCondition: ble.isHaveTemperature,
}));
