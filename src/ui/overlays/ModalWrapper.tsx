import type { PropsWithChildren } from 'react';
import { Animated, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';
import { Layer } from './Layer';
import { useAppearing } from './useAppearing';
import { useClosing } from './useClosing';

const { width, height } = screenStyles;

/** Where the panel comes from, and where it comes to rest. */
const edges = {
  top: { from: { x: 0, y: -height }, rest: { top: 0, left: 0, right: 0 } },
  bottom: { from: { x: 0, y: height }, rest: { bottom: 0, left: 0, right: 0 } },
  left: { from: { x: -width, y: 0 }, rest: { left: 0, top: 0, bottom: 0 } },
  right: { from: { x: width, y: 0 }, rest: { right: 0, top: 0, bottom: 0 } },
} as const;

interface ModalWrapperProps {
  visible: boolean;
  position?: keyof typeof edges;
  /** Asked by the back key, by a press beside the panel and at a sign-out: the owner then takes `visible` back. */
  onRequestClose: () => void;
  style?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
}

/** A panel that slides in from an edge over a veil, above all screens, and out again. */
export function ModalWrapper({
  visible,
  position = 'bottom',
  onRequestClose,
  style,
  overlayStyle,
  children,
}: PropsWithChildren<ModalWrapperProps>) {
  const { value, drawn } = useAppearing(visible, 260);
  useClosing(onRequestClose, visible);
  if (!drawn) return null;

  const { from, rest } = edges[position];
  const slide = (start: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  return (
    <Layer open={visible}>
      <Animated.View pointerEvents={visible ? 'auto' : 'none'} style={StyleSheet.absoluteFill}>
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: value }]}>
          <Pressable
            aria-hidden
            tabIndex={-1}
            onPress={onRequestClose}
            style={[
              StyleSheet.absoluteFill,
              { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
              overlayStyle,
            ]}
          />
        </Animated.View>
        <Animated.View
          role="dialog"
          aria-modal
          style={[
            { position: 'absolute', backgroundColor: themes.color.white },
            rest,
            style,
            { transform: [{ translateX: slide(from.x) }, { translateY: slide(from.y) }] },
          ]}
        >
          {children}
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}
