/*
 * Draws a round bubble at the top of the plot with a dashed line down from it, and the value above
 * the place label inside. It takes no touches, so the layer beneath keeps following the finger,
 * and it announces both labels as one status text.
 */
import { View } from 'react-native';
import Svg, { Circle, Line, Text } from 'react-native-svg';
import { axisText } from '@/ui/charts/axisText';

interface ChartPointMarkerProps {
  /** Where the point stands across the plot. */
  at: number;
  /**
   * The dashed line runs from the bubble's lower edge at 40 down to this.
   */
  height: number;
  xLabel: string;
  yLabel: string;
  yFontSize?: number;
}

const DIAMETER = 40;
const RADIUS = DIAMETER / 2;
/**
 * The last two digits are the opacity, about two thirds, so the chart shows through.
 */
const GROUND = '#f0f0f0aa';

/** The bubble over the chosen point. */
export const ChartPointMarker = ({
  at,
  height,
  xLabel,
  yLabel,
  yFontSize = 16,
}: ChartPointMarkerProps) => (
  <View
    accessible
    role="status"
    aria-label={`${xLabel}: ${yLabel}`}
    pointerEvents="none"
    style={{ position: 'absolute', left: at - RADIUS }}
  >
    <Svg width={DIAMETER} height={height}>
      <Circle cx={RADIUS} cy={RADIUS} r={RADIUS} fill={GROUND} />
      <Line
        x1={RADIUS}
        x2={RADIUS}
        y1={DIAMETER}
        y2={height}
        stroke={GROUND}
        strokeWidth={1}
        strokeDasharray="5 5"
      />
      <Text
        {...axisText}
        x={RADIUS}
        y={DIAMETER / 6 + 8 + 0.35 * yFontSize}
        fontSize={yFontSize}
        textAnchor="middle"
      >
        {yLabel}
      </Text>
      <Text
        {...axisText}
        x={RADIUS}
        y={DIAMETER - DIAMETER / 6 - 1}
        fontSize={8}
        textAnchor="middle"
      >
        {xLabel}
      </Text>
    </Svg>
  </View>
);
