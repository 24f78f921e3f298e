/*
 * Draws a spinner over its surroundings while the store's count of loading operations is above
 * zero. It doesn't go through the layers but is drawn in place, so where it is mounted decides
 * what it covers.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { FileLogger } from '@/app/log/FileLogger';
import type { RootState } from '@/app/store/types/RootState';
import { SafeAreaStyles } from '../theme/pageStyles';

interface BlockModalProps {
  color?: string;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
}

/** Covers the app with a spinner for as long as an operation counts as loading. */
export function BlockModal({ color = 'red', size = 'large', style }: BlockModalProps) {
  // Selects a boolean, not the count: going from 1 to 2 operations causes no redraw.
  const loading = useSelector((state: RootState) => state.control.loading > 0);
  // Runs at mounting and at each change of `loading`. It must stand before the early return, as
  // hooks have to run in the same order at every draw.
  useEffect(() => FileLogger.log('modal-loading状态', loading), [loading]);
  if (!loading) return null;
  return (
    <View style={styles.layer}>
      <View style={[styles.box, style]}>
        <ActivityIndicator size={size} color={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: SafeAreaStyles.marginTop,
    backgroundColor: '#ffffff55',
  },
  box: { alignItems: 'center', justifyContent: 'center' },
});
