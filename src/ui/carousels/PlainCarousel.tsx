/*
 * Renders a one-line strip of names over BaseCarousel for callers that supply the items and two
 * readers for them. The text reader feeds both the slide and the carousel's own text, while the
 * number reader serves to find the starting slide. A defaultValue that equals no item's number, or
 * is left out and so becomes NaN, makes start -1, which goes to BaseCarousel as it is.
 */
import { Text } from 'react-native';
import { fittingSize } from '../theme/fittingSize';
import { mixin } from '../theme/mixin';
import { scale } from '../theme/scale';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';
import { BaseCarousel, type CarouselProps } from './BaseCarousel';

export interface PlainCarouselProps<Item> extends Pick<
  CarouselProps<Item>,
  'slideCount' | 'onChange' | 'style'
> {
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
   * Compared with Number(defaultValue) by ===, so '7' and 7 both find the item numbered 7.
   */
  numberOf: (item: Item) => number;
}

const { large } = themes.fontSize;

/** Three names in one colour, as the calendar chooses its year and month by. */
export function PlainCarousel<Item>(props: PlainCarouselProps<Item> & Texts<Item>) {
  const { items, textOf, numberOf, defaultValue, color = themes.chartColor.yellow } = props;
  const { slideCount = 3 } = props;
  // Dividing by scale gives unscaled room, the unit that fittingSize works in here. At a width of
  // 400, 3 slides and a scale of 2 it is 0.95 * 400 / 3 / 2, about 63.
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
