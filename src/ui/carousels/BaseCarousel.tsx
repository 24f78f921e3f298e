import { useState, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SnapList, type SnapListHandle } from '../snapList/SnapList';
import type { SnapLook } from '../snapList/SnapLook';
import { mixin } from '../theme/mixin';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';
import { TodayButton } from './TodayButton';

export interface CarouselProps<Item> {
  /** Slides across the window. */
  slideCount?: number;
  activeColor?: string;
  inactiveColor?: string;
  /** Another slide came to rest in the middle. */
  onChange?: (item: Item) => void;
  needToday?: boolean;
  /** The button stays while the latest slides are in the middle, too. */
  alwaysDisplayToday?: boolean;
  onToday?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface BaseCarouselProps<Item> extends CarouselProps<Item> {
  ref?: Ref<SnapListHandle>;
  label: string;
  items: readonly Item[];
  /** The slide in the middle at first; the last one where there is none of this index. */
  start: number;
  textOf: (item: Item) => string;
  slide: (item: Item, color: string) => ReactNode;
  /** The slide in the middle was pressed. */
  onPress?: (item: Item) => void;
}

const look: SnapLook = { distance: [0, 1], opacity: [1, 0.9], scale: [1, 0.7] };
/** The button is for those who have gone further back than this. */
const recent = 3;

/** A row of slides that snaps to one at a time; the slide in the middle is the chosen one. */
export function BaseCarousel<Item>(props: BaseCarouselProps<Item>) {
  const { ref, label, items, start, textOf, slide, style } = props;
  const { activeColor = themes.color.red, inactiveColor = themes.color.normalTextColor } = props;
  const last = items.length - 1;
  const [active, setActive] = useState(start < 0 ? last : start);
  const width = screenStyles.width / (props.slideCount ?? 7);

  const snap = (index: number) => {
    const item = items[index];
    if (!activeColor || !inactiveColor || item === undefined) return;
    setActive(index);
    props.onChange?.(item);
  };

  return (
    <View style={[{ height: mixin.zoom(60) }, style]}>
      <SnapList
        ref={ref}
        horizontal
        count={items.length}
        index={Math.min(active, last)}
        itemSize={width}
        length={screenStyles.width}
        look={look}
        label={label}
        valueText={(index) => textOf(items[index]!)}
        renderItem={(index, chosen) => slide(items[index]!, chosen ? activeColor : inactiveColor)}
        onChoose={snap}
        onPressChosen={(index) => props.onPress?.(items[index]!)}
        style={{ flex: 1 }}
      />
      {props.needToday && (
        <TodayButton
          shown={props.alwaysDisplayToday || active <= last - recent}
          size={mixin.zoom(40)}
          duration={700}
          style={{ width, height: mixin.zoom(60) }}
          onPress={props.onToday}
        />
      )}
    </View>
  );
}
