import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { FileLogger } from '@/app/log/FileLogger';
import type { RootState } from '@/app/store/types/RootState';
import { useIsPast } from '@/app/utils/useIsPast';
import { SafeAreaStyles } from '../theme/pageStyles';

interface BlockModalProps {
  color?: string;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
}

/** A device may never answer, and the app is then to be used all the same. */
const LONGEST_MS = 60_000;

/** Covers the app with a spinner for as long as an operation counts as loading, but not for good. */
export function BlockModal(props: BlockModalProps) {
  const loading = useSelector((state: RootState) => state.control.loading > 0);
  useEffect(() => FileLogger.log('modal-loading状态', loading), [loading]);
  return loading && <Cover {...props} />;
}

function Cover({ color = 'red', size = 'large', style }: BlockModalProps) {
  const isStuck = useIsPast(LONGEST_MS);
  if (isStuck) return null;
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
