/*
 * Draws a round tile from stacked layers, with pictures at the bottom, then the SVG ring or arc,
 * then the caller's content. The outer view alone takes touches: `useTouch` tells a press from a
 * drag, dims the tile for a moment and passes the moves on. One radius and one stroke width
 * determine all the other measures.
 */
import { Image } from 'expo-image';
import { useEffect, useId, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import type { Picture } from '@/app/config/pictures/picture';
import { bound } from '@/app/utils/numbers/limits';
import { arcPath, progressAngle } from '@/ui/charts/progressPath';
import { scale } from '@/ui/theme/scale';
import { scaleColors } from '../scaleColors';
import { useFinger, type Gesture } from './useFinger';

const PRESSED_MS = 500;
/** A finger whose moves add up to less has pressed. */
const STILL = 5;

export interface ScaleProgressCircleProps {
  radius?: number;
  strokeWidth?: number;
  /** 0 to 100. */
  rate?: number;
  /** Draws `imageUri` and the arc. */
  progressCircle?: boolean;
  imageUri?: Picture;
  frameSource?: Picture;
  fill?: string;
  stopColor1?: string;
  stopOffset1?: string;
  stopColor2?: string;
  stopOffset2?: string;
  gradientTransform?: string;
  insideComponents?: ReactNode;
  insideComponentsStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  onPress?: () => void;
  /**
   * Runs for each move with `isReleased` false and once more at the end with true, after a press
   * as well, so that a receiver can reset its sum.
   */
  onDrag?: (gesture: Gesture, isReleased: boolean) => void;
}

/** In whole degrees, and never closed: an arc from a point to itself is not drawn. */
export const gaugeAngle = (rate: number): number =>
  Math.min(Math.round(progressAngle(rate)), 359.9);

/**
 * Keeps the state of a touch and returns the props for the outer view. The dimmed look ends by its
 * timer and not by the finger's release, so even a quick tap can be seen.
 */
function useTouch({ onPress, onDrag }: ScaleProgressCircleProps) {
  const [pressDown, setPressDown] = useState(false);
  useEffect(() => {
    if (!pressDown) return;
    const timer = setTimeout(() => setPressDown(false), PRESSED_MS);
    return () => clearTimeout(timer);
  }, [pressDown]);

  // A ref, as the sum changes during a gesture without anything to draw anew.
  const moved = useRef(0);
  const handlers = useFinger({
    onStart: () => onPress && setPressDown(true),
    onMove(gesture) {
      moved.current += gesture.dy;
      onDrag?.(gesture, false);
    },
    onEnd(gesture, isLifted) {
      // Moves with a `dy` of 1, 1 and 2 sum to 4 and count as a press; 1, 2 and 3 make 6 and do
      // not. A touch that ends without being lifted never presses.
      if (isLifted && Math.abs(moved.current) < STILL) onPress?.();
      onDrag?.(gesture, true);
      // Cleared only after the check above, and at every end, so that the next touch starts from
      // zero.
      moved.current = 0;
    },
  });
  // Undefined without `onPress`; spreading it then adds nothing and the tile is no button.
  const asButton = onPress && {
    role: 'button' as const,
    accessible: true,
    focusable: true,
    onAccessibilityTap: onPress,
    // Keyboards and screen readers click without a pointer.
    onClick: ({ nativeEvent }: { nativeEvent: object }) => {
      // A click that names a pointer follows a touch that `onEnd` has already handled, and would
      // call `onPress` twice.
      if (!('pointerType' in nativeEvent && nativeEvent.pointerType)) onPress();
    },
  };
  return { pressDown, handlers: { ...handlers, ...asButton } };
}

/** The round tile of the scale's pages: with its arc a gauge, with a frame the circle of one value. */
export function ScaleProgressCircle(props: ScaleProgressCircleProps) {
  const { strokeWidth = 6 * scale, rate = 0, fill = '#FFF', progressCircle, frameSource } = props;
  const { pressDown, handlers } = useTouch(props);
  // Several circles can be on one page, so each needs its own id for its arc to find its own
  // gradient.
  const gradient = useId();
  // Kept within 1 and 250, whatever the caller passes.
  const radius = bound(1, props.radius ?? 50, 250);
  // Leaves room for the stroke outside the radius: 50 with a stroke of 2 makes a square of 104.
  const centre = radius + strokeWidth;
  // The arc runs along the middle of that margin. With a radius of 50 and a stroke of 6 it lies at
  // 53 and, being 4.8 thick, covers 50.6 to 55.4 of the 56 available.
  const drawn = progressCircle ? radius + strokeWidth / 2 : radius;
  const square = { width: 2 * centre, height: 2 * centre };
  const angle = gaugeAngle(rate);

  // The layers inside ignore pointers, so a touch on the picture or the value still reaches the
  // handlers here. The ring within a frame has its radius held at 0 or more: a radius of 1 with a
  // stroke of 2 would otherwise give -2.2.
  return (
    <View
      {...handlers}
      aria-label={props.accessibilityLabel}
      style={[
        styles.tile,
        square,
        { borderRadius: centre, backgroundColor: fill, opacity: pressDown ? 0.2 : 1 },
        props.style,
      ]}
    >
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {progressCircle && <Image source={props.imageUri} style={StyleSheet.absoluteFill} />}
        {frameSource && <Image source={frameSource} style={styles.frame} />}
        <View style={StyleSheet.absoluteFill}>
          <Svg {...square}>
            <LinearGradient
              id={gradient}
              gradientUnits="userSpaceOnUse"
              gradientTransform={props.gradientTransform ?? 'rotate(135)'}
            >
              <Stop
                offset={props.stopOffset1 ?? '0%'}
                stopColor={props.stopColor1 ?? scaleColors.teal}
              />
              <Stop
                offset={props.stopOffset2 ?? '30%'}
                stopColor={props.stopColor2 ?? scaleColors.mint}
              />
            </LinearGradient>
            {frameSource && (
              <Circle
                cx={centre}
                cy={centre}
                r={Math.max(0, drawn - 1.6 * strokeWidth)}
                stroke="grey"
                strokeOpacity={0.3}
                strokeWidth={strokeWidth}
                fill={fill}
              />
            )}
            {progressCircle && angle > 0 && (
              <Path
                d={arcPath(centre, drawn, angle)}
                stroke={`url(#${gradient})`}
                strokeWidth={0.8 * strokeWidth}
                strokeLinecap="round"
                fill="none"
              />
            )}
          </Svg>
        </View>
      </View>
      <View style={[styles.inside, props.insideComponentsStyle]}>{props.insideComponents}</View>
    </View>
  );
}

/**
 * Centres both the content within the inner box and that box within the tile.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  tile: { ...middle, boxShadow: '0 1px 5px rgba(0, 0, 0, 0.12)', userSelect: 'none' } as object,
  frame: { position: 'absolute', top: '2%', left: '2%', width: '96%', height: '96%' },
  inside: { ...middle, width: '75%', height: '75%', pointerEvents: 'none' },
});
