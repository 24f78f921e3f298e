import type { ReactNode, Ref } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** What carries the rows of a snapping list: the phone's own scrolling, or the browser's stand-in for it. */
export interface SnapTrackProps {
  ref: Ref<SnapTrackHandle>;
  horizontal: boolean;
  /** Room along the axis; the chosen row rests in its middle. */
  length: number;
  itemSize: number;
  count: number;
  firstRow: number;
  /** The track moves it: the distance scrolled, in points; 0 while row 0 is chosen. */
  position: Animated.Value;
  /** The list was let go and will rest on this row. Without a row, a finger has taken hold of it. */
  onAim: (row: number | undefined) => void;
  /** A screen reader or the keyboard asks for a row further on or back. */
  onStep: (rows: number) => void;
  onActivate: () => void;
  label: string;
  valueText: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export interface SnapTrackHandle {
  glideTo: (row: number) => void;
  jumpTo: (row: number) => void;
}
