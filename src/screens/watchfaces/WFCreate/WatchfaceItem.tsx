/*
 * Draws a face as a circle, bare or as a labelled button, and the empty circle of a free place.
 * The bare picture also serves as the copy under the finger, so a dragged design looks like the
 * one in the row. The diameter is shared because the drag centres its copy by half of it and the
 * watch's row adds to it for its height.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, themes, Touchable } from '@/ui';
import { circle } from '../preview/geometry';

export const ITEM_DIAMETER = 60;

interface ThumbnailProps {
  /** As Base64 text; empty for a face of which the app has no picture. */
  imgSource: string;
  /** A press would remove it. */
  toggle?: boolean;
}

/**
 * Both props are plain values, so `memo` can skip the picture when the page draws itself again for
 * another reason.
 */
export const Thumbnail = memo(function Thumbnail({ imgSource, toggle }: ThumbnailProps) {
  // The picture takes no touches itself; they go to the button around it.
  return (
    <View pointerEvents="none" style={styles.round}>
      {imgSource ? (
        <Image source={`data:image/jpg;base64,${imgSource}`} style={StyleSheet.absoluteFill} />
      ) : (
        <Icon name="wfhands" size={32} color={themes.color.gray} />
      )}
      {toggle && (
        <View style={styles.mask}>
          <Text style={styles.cross}>X</Text>
        </View>
      )}
    </View>
  );
});

export interface WatchfaceItemProps extends ThumbnailProps {
  /** What a screen reader calls it. */
  label: string;
  onPress: () => void;
  onLongPress: () => void;
}

export const WatchfaceItem = ({ label, onPress, onLongPress, ...picture }: WatchfaceItemProps) => (
  <Touchable accessibilityLabel={label} onPress={onPress} onLongPress={onLongPress}>
    <Thumbnail {...picture} />
  </Touchable>
);

/**
 * Claims the touch and does nothing with it. Otherwise a tap on a free place would pass up to the
 * page, which ends the remove mode.
 */
export const EmptyPlace = () => (
  <View style={styles.round} onStartShouldSetResponder={() => true} />
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  round: {
    ...centred,
    ...circle(ITEM_DIAMETER),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: themes.color.gray,
  },
  mask: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  cross: { fontFamily: themes.fontFamily.Light, fontSize: 32, color: themes.color.white },
});
