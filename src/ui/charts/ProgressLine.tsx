/*
 * Draws a bar whose filled part is rate percent of its width, over a pale track of the same
 * colour; the track clips whatever reaches beyond its rounded ends.
 */
import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { hexToRGBA } from '@/app/utils/text/hexToRGBA';

interface ProgressLineProps {
  height?: number;
  /**
   * Goes through hexToRGBA for the track, so give it in hex.
   */
  color?: string;
  /** Part of the width, up to 100. */
  rate?: number;
  style?: StyleProp<ViewStyle>;
}

export const ProgressLine = memo(function ProgressLine({
  height = 12,
  color = '#FFE66E',
  rate = 0,
  style,
}: ProgressLineProps) {
  return (
    <View
      style={[
        { height, borderRadius: 5, overflow: 'hidden', backgroundColor: hexToRGBA(color, 0.3) },
        style,
      ]}
    >
      <View style={{ width: `${rate}%`, height, borderRadius: 5, backgroundColor: color }} />
    </View>
  );
});
