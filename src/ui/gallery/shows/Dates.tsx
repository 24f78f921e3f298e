/*
 * Shows the date strips and carousels. Each `Strip` holds its own chosen date, passes it to
 * `DateStrip` and takes the new one from `onChange`, so the three strips move independently and
 * the text below shows what was reported. The carousels get default values or none, and their
 * choices are not kept here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DayCarousel, MonthCarousel, WeekCarousel } from '../../carousels/DatedCarousels';
import { PureMonthCarousel, PureYearCarousel } from '../../carousels/PureCarousels';
import { RegularText } from '../../charts/textFaces';
import { DatePickerType } from '../../dateStrip/DatePickerType';
import { DateStrip } from '../../dateStrip/DateStrip';
import { screenStyles } from '../../theme/screenStyles';
import { themes } from '../../theme/themes';
import type { Show } from '../Show';

const { chartColor, fontFamily } = themes;
/**
 * The Swedish locale writes dates as YYYY-MM-DD, the form of `startDate`, by the local time zone.
 * It is read once, when the module loads.
 */
const today = new Date().toLocaleDateString('sv');
const strip = { width: screenStyles.width, height: 60, fontSize: 20, fontFamily: fontFamily.Bold };

/**
 * `today` is both the last date and the first choice, so a strip starts at its end.
 */
function Strip({ type, color }: { type: DatePickerType; color: string }) {
  const [date, setDate] = useState(today);
  return (
    <View style={{ alignItems: 'center' }}>
      <DateStrip
        type={type}
        startDate="2016-04-01"
        endDate={today}
        selectedDate={date}
        selectedColor={color}
        style={strip}
        onChange={setDate}
      />
      <RegularText style={{ color: '#6a7080', marginBottom: 12 }}>{date}</RegularText>
    </View>
  );
}

const Page = () => (
  <View style={{ gap: 12 }}>
    <Strip type={DatePickerType.DAY} color={chartColor.red} />
    <Strip type={DatePickerType.WEEK} color={chartColor.blue} />
    <Strip type={DatePickerType.MONTH} color={chartColor.green} />
    <PureYearCarousel defaultValue={2024} color={chartColor.red} />
    <PureMonthCarousel defaultValue={8} color={chartColor.red} />
    <DayCarousel />
    <WeekCarousel onToday={() => {}} />
    <MonthCarousel onToday={() => {}} />
  </View>
);

export const show: Show = { title: 'Dates', Page };
