/*
 * Lays a round badge with a value and its label over a chart, and a line that fills the height
 * left beneath it. The value is split at its decimal point so that the decimals can be set
 * smaller, and both texts get their size from fittingSize before fontSize is applied. The bubble
 * takes no touches itself, so they reach what lies under it.
 */
import { StyleSheet, View } from 'react-native';
import { fittingSize } from '../theme/fittingSize';
import { mixin } from '../theme/mixin';
import { BoldText, LightText } from './textFaces';

export interface ValueBubbleProps {
  /** Label of the point. */
  x: string;
  /** Its value, as it is to be read. */
  y: string | number;
  /** Where the point stands across the chart. */
  locationX: number;
}

const { zoom, fontSize } = mixin;
const ground = '#00000070';

/** The figure under the finger, on a line down to its point. */
export function ValueBubble({ x, y, locationX }: ValueBubbleProps) {
  // "36.5" splits into "36" and ["5"] and is drawn as "36." with a small "5"; 120 has no decimals
  // and gets no point.
  const [whole = '', ...decimals] = String(y).split('.');
  // A text such as "7:30" becomes NaN here, which is not above 1000, so it keeps 18, as does 1000
  // itself.
  const size = decimals.length > 0 || Number(y) > 1000 ? 14 : 18;
  return (
    <View pointerEvents="none" style={[styles.bubble, { left: locationX - zoom(25) }]}>
      <View style={styles.badge}>
        <BoldText
          numberOfLines={1}
          style={[styles.text, { fontSize: fontSize(fittingSize(String(y), size, 44)) }]}
        >
          {decimals.length > 0 ? `${whole}.` : whole}
          {decimals.length > 0 && (
            <BoldText style={{ fontSize: fontSize(10) }}>{decimals.join('.')}</BoldText>
          )}
        </BoldText>
        <LightText
          numberOfLines={1}
          style={[styles.text, { fontSize: fontSize(fittingSize(x, 12, 42)) }]}
        >
          {x}
        </LightText>
      </View>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', top: 0, bottom: zoom(10), width: zoom(50), alignItems: 'center' },
  badge: {
    width: zoom(50),
    height: zoom(50),
    borderRadius: zoom(25),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ground,
  },
  text: { color: '#FFFFFF' },
  line: { flex: 1, borderWidth: 1, borderColor: ground },
});
