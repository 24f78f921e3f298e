/*
 * Draws the watch picture and places arrows, labels and a selection wheel beside its buttons.
 * Button positions come from watchButtonPlaces as fractions of the picture, and the sizes below
 * turn them into offsets on the stage. Markers and wheel both get their height from levelWith, so
 * either one sits centred on the button it belongs to.
 */
import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { watchButtonPictures, watchButtonPlaces } from '@/app/config/pictures/settings';
import type { CustomWatchButton } from '@/app/config/watchButtons';
import { i18n } from '@/i18n/i18n';
import { mixin, Picker, themes, Touchable } from '@/ui';

/**
 * Needed this early because the sizes below are worked out while the module loads.
 */
const { zoom } = mixin;

export type ButtonPlace = keyof typeof watchButtonPlaces;

/** The watch stands half out of the page, which leaves room beside its buttons. */
const watch = { left: zoom(-105), width: zoom(272), height: zoom(408) };
const marker = { left: zoom(75), width: zoom(300), height: zoom(55) };
const wheel = { left: zoom(185), width: zoom(180), height: zoom(210) };

/**
 * The translation key is made from the title, so a function with a new title needs a matching CWB_
 * text.
 */
const labelOf = ({ title }: CustomWatchButton) => i18n.t(`CWB_${title}`);

/**
 * Centres something of the given height on a button. In units before zoom, a y of 0.5 is 204 down
 * the 408-high watch; a marker 55 high then starts at 176.5 and the wheel, 210 high, at 99.
 */
const levelWith = (place: ButtonPlace, height: number) => ({
  top: watchButtonPlaces[place].y * watch.height - height / 2,
});

/** The watch, with whatever stands beside its buttons. */
export const WatchWithButtons = ({ children }: PropsWithChildren) => (
  <View style={styles.stage}>
    <Image source={watchButtonPictures.watch} style={styles.watch} />
    {children}
  </View>
);

interface ButtonMarkerProps {
  place: ButtonPlace;
  /**
   * Left out while a function is being chosen: the marker is then a bare arrow without text or
   * accessibility label.
   */
  shown?: CustomWatchButton;
  onPress?: () => void;
}

/** An arrow to one button, and what that does. */
export function ButtonMarker({ place, shown, onPress }: ButtonMarkerProps) {
  const label = shown && labelOf(shown);
  // Moves the arrow from the marker's left edge to just beside the button. In units before zoom, a
  // button at x = 1 gives -105 + 272 - 75 + 8 = 100. Changing the watch's or marker's left offset
  // is therefore made up for here.
  const paddingLeft = watch.left + watchButtonPlaces[place].x * watch.width - marker.left + zoom(8);
  return (
    <Touchable
      accessibilityLabel={label && `${i18n.t('watchButtons')[place]}: ${label}`}
      onPress={onPress}
      style={[styles.marker, levelWith(place, marker.height), { paddingLeft }]}
    >
      <Image source={watchButtonPictures.arrow} style={styles.arrow} />
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

interface ButtonFunctionPickerProps {
  place: ButtonPlace;
  selectItems: CustomWatchButton[];
  /**
   * Whole objects, not their numbers, travel through the wheel, so onValueChange hands back the
   * full function.
   */
  selectedValue: CustomWatchButton;
  onValueChange: (choice: CustomWatchButton) => void;
}

/** The wheel of what a button can do, at its arrow. */
export const ButtonFunctionPicker = ({
  place,
  selectItems,
  ...choice
}: ButtonFunctionPickerProps) => (
  <Picker
    {...choice}
    accessibilityLabel={i18n.t('watchButtons')[place]}
    style={[styles.wheel, levelWith(place, wheel.height)]}
    itemStyle={styles.choice}
  >
    {selectItems.map((item) => (
      <Picker.Item key={item.value} label={labelOf(item)} value={item} />
    ))}
  </Picker>
);

const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  stage: { height: watch.height, overflow: 'hidden' },
  watch: { ...watch, position: 'absolute' },
  marker: {
    ...marker,
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: zoom(10),
    paddingRight: zoom(10),
  },
  arrow: { width: zoom(44), height: zoom(11) },
  label: { ...mixin.mediumFont(middle), flex: 1, lineHeight: zoom(middle + 4) },
  wheel: { ...wheel, position: 'absolute' },
  choice: { fontSize: zoom(15) },
});
