import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { ScaleMetric, ScaleUnits } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { fittingSize, textWidth } from '@/ui/theme/fittingSize';
import { mixin } from '@/ui/theme/mixin';
import { cut, figure, partsWord } from '../figures';
import { getHeaderTitle } from '../metrics';
import { scaleImages } from '../scaleImages';
import { ScaleProgressCircle, type ScaleProgressCircleProps } from './ScaleProgressCircle';
import { ValueLabel } from '../ValueLabel';

/**
 * Each entry names the metric, then the keys of its frame and its icon in `scaleImages`.
 */
const rows = [
  [
    ['fat', 'yellowFrame', 'fatMan'],
    ['muscle', 'orangeFrame', 'muscle'],
    ['bone', 'purpleFrame', 'bone'],
  ],
  [
    ['hr', 'redFrame', 'heartBeat'],
    ['bmi', 'pinkFrame', 'colorPieChart'],
    ['water', 'blueFrame', 'water'],
  ],
] as const;

interface MetricCirclesProps extends Pick<ScaleProgressCircleProps, 'onDrag'> {
  valueOf: (metric: ScaleMetric) => unknown;
  units: ScaleUnits;
  radius: number;
  textSize: number;
  iconSize: number;
  onPress?: (metric: ScaleMetric) => void;
}

/** All that a weigh-in tells beside the weight, in two rows of three circles. */
export function MetricCircles({
  valueOf,
  units,
  radius,
  textSize,
  iconSize,
  onPress,
  onDrag,
}: MetricCirclesProps) {
  // The pulse is shown whole and the BMI with one decimal and no unit. The others go through `cut`
  // and take their unit from the user's settings.
  function label(metric: ScaleMetric) {
    const value = valueOf(metric);
    if (metric === 'hr') return { value: figure(value), decimalPlace: 0, unit: i18n.t('BPM') };
    if (metric === 'bmi') return { value: figure(value), decimalPlace: 1, unit: '' };
    return { value: cut(value), decimalPlace: 1, unit: partsWord(units) };
  }
  return rows.map((row, at) => (
    <View key={at} style={styles.row}>
      {row.map(([metric, frame, icon]) => {
        const shown = label(metric);
        // Has the same decimals as the label, so the measured text is the one shown. What is not a
        // number is taken as it is.
        const text =
          typeof shown.value === 'number' ? shown.value.toFixed(shown.decimalPlace) : shown.value;
        // Some languages spell out the unit of the pulse.
        const room = 1.5 * radius - textWidth(text) * textSize;
        const unitStyle = metric === 'hr' && {
          fontSize: fittingSize(shown.unit, textSize / 2, room),
        };
        // Without `onPress` the circle must get undefined rather than a wrapper, or it would act
        // as a button. The BMI picture is drawn wider than the rest: 100 for a height of 35.
        return (
          <ScaleProgressCircle
            key={metric}
            radius={radius}
            strokeWidth={mixin.zoom(2)}
            frameSource={scaleImages[frame]}
            accessibilityLabel={`${getHeaderTitle(metric)} ${text} ${shown.unit}`.trim()}
            onPress={onPress && (() => onPress(metric))}
            onDrag={onDrag}
            insideComponentsStyle={styles.inside}
            insideComponents={
              <>
                <Image
                  source={scaleImages[icon]}
                  contentFit="contain"
                  style={{
                    width: metric === 'bmi' ? (iconSize * 100) / 35 : iconSize,
                    height: iconSize,
                  }}
                />
                <ValueLabel {...shown} textSize={textSize} unitTextStyle={unitStyle} />
              </>
            }
          />
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  inside: { width: '100%', paddingBottom: '6%' },
});
