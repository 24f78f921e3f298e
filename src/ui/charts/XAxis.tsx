/*
 * Puts tick labels at their places on a linear scale and drops those without room. XAxis turns the
 * ticks into positions and texts, then roomyLabels goes through them once and compares each with
 * the last one kept, so ticks have to come in order from left to right.
 */
import { scaleLinear } from 'd3-scale';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from 'react-native-svg';
import { bound } from '@/app/utils/numbers/limits';
import { axisText, labelWidth } from './axisText';
import { Measured } from './Measured';

interface XAxisProps {
  /** What stands at the left and at the right inset. */
  domain: readonly [number, number];
  ticks: readonly number[];
  format: (tick: number) => string | number | undefined;
  left?: number;
  right?: number;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

interface Label {
  at: number;
  text: string;
}

const gap = 6;

/** As many of the labels as have room side by side, none of them cut at the edges. */
export function roomyLabels(labels: readonly Label[], width: number, fontSize: number): Label[] {
  // The widest label sets the distance for all of them: five characters at size 10 count as 27.5
  // wide, so centres stand at least 33.5 apart.
  const own = labelWidth(
    labels.map(({ text }) => text),
    fontSize,
  );
  const shown: Label[] = [];
  for (const { at, text } of labels) {
    const half = labelWidth([text], fontSize) / 2;
    // Moves a label at the edge inward by half its width. The inner Math.max keeps the upper limit
    // from falling below the lower one when a label is wider than the plot.
    const centre = bound(half, at, Math.max(width - half, half));
    const last = shown.at(-1);
    // An empty text is passed over without becoming the last one shown, so it takes no room from
    // its neighbours.
    if (text && (!last || centre - last.at >= own + gap)) shown.push({ at: centre, text });
  }
  return shown;
}

/** The labels under a plot. */
export function XAxis(props: XAxisProps) {
  const { domain, ticks, format, left = 0, right = 0, fontSize = 12, style } = props;
  return (
    <Measured style={style}>
      {({ width, height }) => {
        const x = scaleLinear([...domain], [left, width - right]);
        const labels = ticks.map((tick) => ({ at: x(tick), text: String(format(tick) ?? '') }));
        return roomyLabels(labels, width, fontSize).map(({ at, text }, place) => (
          <Text
            key={place}
            {...axisText}
            x={at}
            y={height - fontSize * 0.2}
            fontSize={fontSize}
            textAnchor="middle"
          >
            {text}
          </Text>
        ));
      }}
    </Measured>
  );
}
