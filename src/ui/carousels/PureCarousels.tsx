/*
 * Offers a strip of years and a strip of months, both drawn by one generic component on top of
 * BaseCarousel. Each export makes its items once, then hands them down with a label, a reader for
 * the shown text and a reader for the number that defaultValue is matched against. Callers' props
 * are spread first, so the label, items and readers set here win.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import {
  generatePureMonthData,
  generateYearData,
  type PureMonthItem,
  type YearItem,
} from '@/app/utils/dates/carousels';
import { i18n } from '@/i18n/i18n';
import { fittingSize } from '../theme/fittingSize';
import { mixin } from '../theme/mixin';
import { scale } from '../theme/scale';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';
import { BaseCarousel, type CarouselProps } from './BaseCarousel';

type SharedProps<Item> = Pick<CarouselProps<Item>, 'slideCount' | 'onChange' | 'style'>;

interface PureCarouselProps<Item> extends SharedProps<Item> {
  /** The number to begin with. */
  defaultValue?: number | string;
  /** Of every slide. */
  color?: string;
}

interface Texts<Item> {
  label: string;
  items: readonly Item[];
  textOf: (item: Item) => string;
  /**
   * The first item whose number equals Number(defaultValue) is the start; with no match the start
   * is -1.
   */
  numberOf: (item: Item) => number;
}

const { large } = themes.fontSize;

/** Three names in one colour. */
function PureCarousel<Item>(props: PureCarouselProps<Item> & Texts<Item>) {
  const { items, textOf, numberOf, defaultValue, color = themes.chartColor.yellow } = props;
  const { slideCount = 3 } = props;
  // One slide's share of 95% of the screen, unscaled. More slides mean less room, so a long name
  // may get a smaller font than its neighbours, while the line height stays that of the large
  // size.
  const room = (0.95 * screenStyles.width) / slideCount / scale;
  return (
    <BaseCarousel
      slideCount={slideCount}
      onChange={props.onChange}
      style={[{ height: mixin.zoom(40) }, props.style]}
      label={props.label}
      items={items}
      start={items.findIndex((item) => numberOf(item) === Number(defaultValue))}
      textOf={textOf}
      slide={(item) => (
        <Text
          numberOfLines={1}
          style={[
            mixin.lightFont(fittingSize(textOf(item), large, room), color),
            { lineHeight: mixin.line(large, large + 2) },
          ]}
        >
          {textOf(item)}
        </Text>
      )}
    />
  );
}

/** The years since the app's first. */
export function PureYearCarousel(props: PureCarouselProps<YearItem>) {
  // The function itself is handed over, not its result, so React calls it on mount and later
  // renders keep the same array. A carousel that stays mounted over New Year keeps its old list.
  const [items] = useState(generateYearData);
  return (
    <PureCarousel
      {...props}
      label={i18n.t('year')}
      items={items}
      textOf={({ year }) => year}
      numberOf={({ year }) => Number(year)}
    />
  );
}

/** The twelve months, whatever the year. */
export function PureMonthCarousel(props: PureCarouselProps<PureMonthItem>) {
  // Month values count from 0: November is 10, so a defaultValue of 12 matches no month.
  const [items] = useState(() => generatePureMonthData());
  return (
    <PureCarousel
      {...props}
      label={i18n.t('MONTH')}
      items={items}
      textOf={({ month }) => month}
      numberOf={({ value }) => value}
    />
  );
}
