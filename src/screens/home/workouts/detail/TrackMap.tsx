/*
 * Draws a track as SVG paths on a dark ground with a faint grid. Measured gives the size of the
 * view and placeTrack turns the positions into points for it, so the same component serves the
 * small map and the full screen.
 */
import { line } from 'd3-shape';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { range } from '@/app/utils/lists/ranges';
import { themes } from '@/ui';
import { Measured, type Size } from '@/ui/charts/Measured';
import { placeTrack, type Track } from './placeTrack';

export interface MapSource {
  data: Track;
  color: string;
}

const { white } = themes.color;
const GROUND = '#2c323e';
const SQUARE = 30;

/**
 * Starts at the remainder so that a line runs through the middle, where the track is centred: for
 * a width of 400 the first is at 200 % 30 = 20, and the seventh at 200.
 */
const grid = ({ width, height }: Size) =>
  [
    ...range((width / 2) % SQUARE, width, SQUARE).map((x) => `M${x} 0V${height}`),
    ...range((height / 2) % SQUARE, height, SQUARE).map((y) => `M0 ${y}H${width}`),
  ].join('');

/** The way that a workout took, from its white start to its coloured end. */
export const TrackMap = ({ data, color, style }: MapSource & { style: StyleProp<ViewStyle> }) => (
  <Measured style={[styles.ground, style]}>
    {(size) => {
      const places = placeTrack(data, size);
      // Both are undefined when no position could be used. The path is then empty and the circles
      // are left out.
      const [start, end] = [places[0], places.at(-1)];
      const way = {
        d: line()(places) ?? '',
        fill: 'none',
        strokeLinejoin: 'round',
        strokeLinecap: 'round',
      } as const;
      // The way is drawn twice: the white stroke of 6 under the coloured one of 4 leaves an edge
      // of 1 on both sides. The start comes last and is smaller, so it stays visible on a round
      // trip that ends on it.
      return (
        <>
          <Path d={grid(size)} stroke={white} strokeOpacity={0.07} />
          <Path {...way} stroke={white} strokeOpacity={0.85} strokeWidth={6} />
          <Path {...way} stroke={color} strokeWidth={4} />
          {end && (
            <Circle cx={end[0]} cy={end[1]} r={7} fill={color} stroke={white} strokeWidth={1.5} />
          )}
          {start && <Circle cx={start[0]} cy={start[1]} r={4} fill={white} />}
        </>
      );
    }}
  </Measured>
);

const styles = StyleSheet.create({ ground: { backgroundColor: GROUND } });
