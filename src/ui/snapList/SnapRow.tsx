import { memo, useMemo, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { lookAt, type SnapLook } from './SnapLook';

interface SnapRowProps {
  /** The row's place in the list; where the list goes round, the same item has several. */
  place: number;
  item: number;
  chosen: boolean;
  horizontal: boolean;
  itemSize: number;
  position: Animated.Value;
  look?: SnapLook;
  renderItem: (item: number, chosen: boolean) => ReactNode;
  onPress: (place: number) => void;
}

export const SnapRow = memo(function SnapRow(props: SnapRowProps) {
  const { place, item, chosen, horizontal, itemSize, position, look, renderItem, onPress } = props;
  const moving = useMemo(
    () => look && lookAt(look, position, place, itemSize, horizontal),
    [look, position, place, itemSize, horizontal],
  );
  const from = place * itemSize;
  const box = horizontal
    ? { left: from, width: itemSize, top: 0, bottom: 0 }
    : { top: from, height: itemSize, left: 0, right: 0 };
  return (
    <Animated.View style={[styles.row, box, moving && styles.layer, moving]}>
      {/* The list speaks for its rows: it has the role, the label and the keyboard. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.press}
        onPress={() => onPress(place)}
      >
        {renderItem(item, chosen)}
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { position: 'absolute' },
  // A browser draws such a row once and then only moves it.
  layer: { willChange: 'transform, opacity' } as object,
  press: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
