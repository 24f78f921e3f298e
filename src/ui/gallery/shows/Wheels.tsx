/*
 * Shows the wheel pickers in four uses: two wheels joined to one value, a long list of names, a
 * date, and a wheel that goes round. `Height` and `Country` hold the chosen value and pass it back
 * in; `Birthday` and `Hours` only set the pickers up and listen to no change.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DatePattern } from '@/app/config/dateOrders';
import { i18n } from '@/i18n/i18n';
import { RegularText } from '../../charts/textFaces';
import { DatePicker, MultiPicker, Picker } from '../../pickers';
import { mixin } from '../../theme/mixin';
import { themes } from '../../theme/themes';
import { Sample } from '../Sample';
import type { Show } from '../Show';

const { zoom } = mixin;
/**
 * 60 to 300 with both ends, hence 241 entries; the sample's title repeats that count by hand.
 */
const heights = Array.from({ length: 241 }, (_, i) => i + 60);

/**
 * The `country` text is a table rather than a string: its codes become the values, its names the
 * labels.
 */
function Country() {
  const [country, setCountry] = useState('CH');
  return (
    <Picker
      accessibilityLabel="Country"
      selectedValue={country}
      onValueChange={setCountry}
      style={{ height: zoom(240) }}
      itemStyle={{ fontSize: mixin.fontSize(24), fontFamily: themes.fontFamily.Bold }}
    >
      {Object.entries(i18n.t('country')).map(([code, name]) => (
        <Picker.Item key={code} label={name} value={code} />
      ))}
    </Picker>
  );
}

/**
 * The array holds one entry for each wheel, in the order of the wheels inside `MultiPicker`: first
 * the number, then the unit. Swapping the wheels means swapping the initial value too.
 */
function Height() {
  const [value, setValue] = useState<(number | string)[]>([175, 'cm']);
  return (
    <View style={{ alignItems: 'center' }}>
      <MultiPicker selectedValue={value} onValueChange={setValue} style={{ height: zoom(240) }}>
        <Picker accessibilityLabel="Height" style={{ width: zoom(120) }}>
          {heights.map((height) => (
            <Picker.Item key={height} label={String(height)} value={height} />
          ))}
        </Picker>
        <Picker accessibilityLabel="Unit" style={{ width: zoom(120) }}>
          <Picker.Item label="cm" value="cm" />
          <Picker.Item label="inch" value="inch" />
        </Picker>
      </MultiPicker>
      <RegularText>{value.join(' ')}</RegularText>
    </View>
  );
}

const Birthday = () => (
  <DatePicker
    isBirthdayPicker
    date={['31', '0', '1991']}
    dateFormat={DatePattern.YYMMDD}
    styles={{ multiPickerContainer: { height: zoom(220) }, pickerStyle: { width: zoom(88) } }}
  />
);

/**
 * The wheel's height of 150 over a line height of 30 gives the five rows. Labels are padded,
 * values are not: hour 7 reads "07" but is the number 7.
 */
const Hours = () => (
  <Picker
    accessibilityLabel="Hour"
    isCyclic
    itemStyle={{ height: 150, lineHeight: 30 }}
    style={{ height: 150 }}
  >
    {Array.from({ length: 24 }, (_, hour) => (
      <Picker.Item key={hour} label={String(hour).padStart(2, '0')} value={hour} />
    ))}
  </Picker>
);

const Page = () => (
  <>
    <Sample title="A wheel of 241 rows beside a short one">
      <Height />
    </Sample>
    <Sample title="Long names">
      <Country />
    </Sample>
    <Sample title="A birthday, year first">
      <Birthday />
    </Sample>
    <Sample title="Five rows that go round">
      <Hours />
    </Sample>
  </>
);

export const show: Show = { title: 'Wheels', Page };
