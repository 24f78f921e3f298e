import { Line } from 'react-native-svg';
import { themes } from '../theme/themes';

/** What stands in a plot without values: the line that they would begin on. */
export const EmptyPlot = ({ y, width }: { y: number; width: number }) => (
  <Line
    x1={0}
    x2={width}
    y1={y}
    y2={y}
    stroke={themes.color.gray}
    strokeWidth={1}
    strokeDasharray="4 4"
  />
);
