/*
 * Lets the wearer choose the city of the watch's second time zone. The page asks the watch for its
 * configuration on mounting and shows the city and timezone from the store. The picker keeps its
 * own choice, which the wheel and the search field both move, and hands over a whole city row when
 * confirmed; update then builds from it what the watch is sent.
 */
import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { getTimeParse } from '@/device/protocols/secondTimeZone/getTimeParse';
import type { TimezoneCity } from '@/i18n/cities/cities';
import { i18n } from '@/i18n/i18n';
import {
  FormPage,
  PickerFrame,
  PopupFormItem,
  SearchField,
  Wheel,
  type EditorProps,
} from '@/screens/shared/form';
import { mixin } from '@/ui';
import { lists, sideTab } from '../sideTab';

interface SecondCityPickerProps extends EditorProps<string, TimezoneCity> {
  /** Tells two cities of one name apart. */
  timezone?: string;
}

/** Hands back the row itself. It stands on none while the city is one of another language. */
function SecondCityPicker(props: SecondCityPickerProps) {
  const { label, defaultValue, timezone, closeMenu } = props;
  const cities = i18n.t('cities');
  // The value of each item is the row object itself, so the wheel can pass its choice straight to
  // setChosen.
  const items = useMemo(() => cities.map((row) => ({ value: row, label: row.city })), [cities]);
  // Worked out once, on the first render. Among the rows with the held name, the one with the held
  // timezone wins, else the first of them. Without a held name the first city of the list is
  // taken, and a name that fits no row gives undefined.
  const [chosen, setChosen] = useState<TimezoneCity | undefined>(() => {
    const named = defaultValue ? cities.filter(({ city }) => city === defaultValue) : cities;
    return named.find((row) => defaultValue && row.timezone === timezone) ?? named[0];
  });
  const search = (text: string) => {
    const typed = text.toLowerCase();
    // The first city starting with the typed text wins, whatever the case of its letters. Without
    // a match the wheel stays where it is.
    setChosen(cities.find(({ city }) => city.toLowerCase().startsWith(typed)) ?? chosen);
  };
  const confirm = () => {
    // With no city chosen nothing is sent, but the menu closes all the same.
    if (chosen) props.onConfirm(chosen);
    closeMenu();
  };
  return (
    <PickerFrame
      label={label}
      below={<SearchField onChangeText={search} />}
      onConfirm={confirm}
      onCancel={closeMenu}
    >
      <Wheel<TimezoneCity | undefined>
        label={label}
        items={items}
        value={chosen}
        onChange={setChosen}
        style={{ width: mixin.zoom(180) }}
      />
    </PickerFrame>
  );
}

const update = ({ city, id, timezone }: TimezoneCity) =>
  void ble.setSecondTimeZoneConfig({ city, id, timezone, time: getTimeParse(timezone) });

function SecondTimeZone() {
  const { city, timezone } = useSelector(({ local }: RootState) => local.secondTimeZone);
  useEffect(() => void ble.getSecondTimeZoneConfig(), []);
  return (
    <FormPage>
      <PopupFormItem
        label="city"
        value={city}
        component={SecondCityPicker}
        timezone={timezone}
        onConfirm={update}
      />
    </FormPage>
  );
}

export const SecondTimeOut = sideTab(SecondTimeZone, () => ({
  tabBarIconName: 'stz',
  tabBarColor: '#f2c14a',
  tabBarLabel: i18n.t('SECONDTIMEZONE'),
  filterCondition: lists('ISecondCityProtocol'),
}));
