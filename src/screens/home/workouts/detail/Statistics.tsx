/*
 * Lays out the figures of a workout, each with its icon, its number and its label. piecesOf cuts a
 * figure into texts of different sizes, SportItemText sets them side by side, and Statistics puts
 * the results into the rows it is given. INK is also the text colour of the page's other parts.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { WorkoutDetails, WorkoutFigure, WorkoutMetric } from '@/app/store/types/activity';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { Icon, mixin, type IconName } from '@/ui';

const { zoom } = mixin;

export const INK = '#20232c';

/**
 * The Record type demands an entry for every WorkoutMetric, so the lookup by a figure's name needs
 * no fallback.
 */
const metrics: Record<WorkoutMetric, { icon: IconName; color: string; label: string }> = {
  time: { icon: 'stime', color: '#64dcd1', label: 'time' },
  elevation: { icon: 'selevation', color: '#21252d', label: 'elevation' },
  swimming: { icon: 'swimming', color: '#0790a1', label: 'Arm Swim' },
  distance: { icon: 'sdistance', color: '#54ce6a', label: 'distance' },
  steps: { icon: 'ssteps', color: '#ffcf01', label: 'steps' },
  speed: { icon: 'sspeed', color: '#21252d', label: 'pace' },
  calories: { icon: 'scalories', color: '#fe452d', label: 'calories' },
  rate: { icon: 'srate', color: '#fe452d', label: 'avg.heart rate' },
};

/**
 * The sizes are also keys of the styles below, where SportItemText looks them up. Rename them in
 * both places.
 */
type Piece = [text: string, size: 'large' | 'rest' | 'unit'];

/** A figure in the pieces that are set in different sizes. What follows the thousands is smaller. */
export function piecesOf({ value, unit }: Omit<WorkoutFigure, 'name'>): Piece[] {
  // A pair is minutes and seconds: [42, 17] reads 42 min 17 s. The figure's own unit is left out
  // here.
  if (typeof value === 'object')
    return [
      [String(value[0]), 'large'],
      ['min', 'unit'],
      [String(value[1]), 'large'],
      ['s', 'unit'],
    ];
  if (typeof value === 'string')
    return [
      [value, 'large'],
      [unit, 'unit'],
    ];
  // Rounded before it is cut, so that the pieces add up to the number shown.
  const figure = String(numToFloat(value, 2));
  // Splits before the last three whole digits: 12345.6 gives "12" and "345.6", and 1000 gives "1"
  // and "000". A number below 1000 or below 0 doesn't match, and the empty array then leaves both
  // parts undefined, so the figure stays in one piece.
  const [, thousands, rest] = /^(\d+)(\d{3}(?:\.\d+)?)$/.exec(figure) ?? [];
  return thousands && rest
    ? [
        [thousands, 'large'],
        [rest, 'rest'],
        [unit, 'unit'],
      ]
    : [
        [figure, 'large'],
        [unit, 'unit'],
      ];
}

/**
 * The colour comes last in the style array, so it wins over one from the font styles.
 */
export const SportItemText = ({ color = INK, ...figure }: WorkoutFigure & { color?: string }) => (
  <View style={styles.figure}>
    {piecesOf(figure).map(([text, size], at) => (
      <Text key={at} style={[styles[size], { color }]}>
        {text}
      </Text>
    ))}
  </View>
);

/** The figures of a workout, row by row. */
export const Statistics = ({ dataSource }: { dataSource: WorkoutDetails['final'] }) =>
  dataSource.map((row, at) => (
    <View key={at} style={styles.row}>
      {row.map((figure) => {
        // The name is also the key of the item, so a metric may stand only once in a row.
        const { icon, color, label } = metrics[figure.name];
        return (
          <View key={figure.name} accessible style={styles.item}>
            <Icon name={icon} size={26} color={color} />
            <SportItemText {...figure} />
            <Text style={styles.label}>{label}</Text>
          </View>
        );
      })}
    </View>
  ));

/**
 * Aligned by the baseline, the small pieces stand on the same line as the large digits.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: 4,
    marginTop: 14,
  },
  item: { alignItems: 'center' },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: 1 },
  large: { ...mixin.regularFont(28), lineHeight: zoom(34) },
  rest: { ...mixin.regularFont(16), lineHeight: zoom(20) },
  unit: { ...mixin.lightFont(14), lineHeight: zoom(18) },
  label: { ...mixin.regularFont(10, INK), lineHeight: zoom(14) },
});
