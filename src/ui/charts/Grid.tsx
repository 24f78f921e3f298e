/*
 * Draws a horizontal line at each height; heights must differ, as they serve as keys.
 */
import { Line } from 'react-native-svg';

interface GridProps {
  /** Heights of the lines. */
  at: readonly number[];
  width: number;
}

export const Grid = ({ at, width }: GridProps) =>
  at.map((y) => <Line key={y} x1={0} x2={width} y1={y} y2={y} stroke="#E4E6EA" strokeWidth={1} />);
