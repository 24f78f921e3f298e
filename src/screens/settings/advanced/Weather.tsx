/*
 * Sets where the weather comes from and in which unit it is given. On opening, the page asks for
 * the location permission: if granted, it dispatches weatherAction, and if not, it goes back. The
 * form follows weatherConfig in the store, with a city row while auto is off and a unit row if
 * switching units is supported.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { androidRequireLocationPermissions } from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { AppActions } from '@/app/store/actions/AppActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { FormPage, PopupFormItem, SwitchContent } from '@/screens/shared/form';
import { chooseCityAction, weatherAction } from '@/services/weather/weatherAction';
import type { SideTabPageProps } from '@/ui/sideTabs/SideTabOptions';
import { changeUnit } from '../parts/changeUnit';
import { CitySearchPicker } from '../CitySearchPicker';
import { lists, sideTab } from '../sideTab';

/**
 * On iOS a failed request counts as a refusal, so the code waiting for the answer still runs.
 */
const askForLocation = () =>
  hostOS() === 'ios'
    ? iosPermissions.locationIOS().catch(() => false)
    : androidRequireLocationPermissions();

function WeatherPage({ goBack }: SideTabPageProps) {
  const dispatch = useDispatch<AppDispatch>();
  const config = useSelector(({ local }: RootState) => local.weatherConfig);
  // Calls the goBack of the latest render without being a dependency, so a new goBack doesn't run
  // the effect again and ask for the permission twice.
  const close = useEffectEvent(goBack);
  useEffect(() => {
    let isOpen = true;
    // isOpen guards the way back alone: a refusal that comes after the page was left must not move
    // the person away from the next one.
    void askForLocation().then((isGranted) => {
      if (isGranted) void dispatch(weatherAction());
      else if (isOpen) close();
      void ble.weatherIsSupportSwitchUnit();
    });
    return () => {
      isOpen = false;
    };
  }, [dispatch]);

  const switchAuto = (auto: boolean) => {
    // Stored first, so that auto is already true in the store when weatherAction is dispatched.
    dispatch(AppActions.weatherConfig({ auto }));
    if (auto) void dispatch(weatherAction());
  };
  return (
    <FormPage>
      <SwitchContent
        label={i18n.t('settingsLabel.autoTrack')}
        value={config.auto}
        onConfirm={switchAuto}
      />
      {!config.auto && (
        <PopupFormItem
          label="city"
          value={config.city}
          component={CitySearchPicker}
          onConfirm={(choice) => void dispatch(chooseCityAction(choice))}
        />
      )}
      {config.isSupportSwitchUnit && (
        <PopupFormItem
          label="units"
          value={config.units}
          options={['Fahrenheit', 'Celsius']}
          onConfirm={(units) => dispatch(changeUnit(units))}
        />
      )}
    </FormPage>
  );
}

export const Weather = sideTab(WeatherPage, () => ({
  tabBarIconName: 'cloud1',
  tabBarColor: '#3f9a9b',
  tabBarLabel: i18n.t('WEATHER'),
  filterCondition: lists('IWeatherProtocol'),
}));
