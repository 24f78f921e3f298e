/*
 * Draws the newest weight with the person, the goal and the date inside a ring that fills with the
 * progress towards the goal. All its measures derive from the one size it is given, so it scales
 * as a whole. Presses and drags go straight to the ring.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text } from 'react-native';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { mixin, themes } from '@/ui';
import { cut, figure, NONE, weightWord } from '../figures';
import { Person } from '../parts/Person';
import { scaleColors } from '../scaleColors';
import { scaleImages } from '../scaleImages';
import { ScaleProgressCircle, type ScaleProgressCircleProps } from '../parts/ScaleProgressCircle';
import { ValueLabel } from '../ValueLabel';
import { gaugeRate } from '../weights';
import type { Dashboard } from './loadDashboard';

interface WeightGaugeProps extends Pick<ScaleProgressCircleProps, 'onPress' | 'onDrag'> {
  dashboard: Dashboard | undefined;
  units: ScaleUnits;
  size: number;
}

/** The newest weight, inside the arc of the way to the goal. */
export function WeightGauge({ dashboard, units, size, ...touch }: WeightGaugeProps) {
  // Before the dashboard has loaded, all three are undefined. The gauge is drawn all the same,
  // with a progress of 0 and a blank in place of the date, which keeps its line.
  const { weighIn, trend, goalWeight } = dashboard ?? {};
  const strokeWidth = size / 18;
  // The stroke's width is taken off so that the ring stays within the size. A size of 360 gives a
  // stroke of 20, a radius of 160 and an inner measure of 104, from which texts and pictures are
  // scaled.
  const radius = size / 2 - strokeWidth;
  const inner = 0.65 * radius;
  const textSize = mixin.fontSize(inner / 2.5);
  const unit = weightWord(units.weight);
  // This may be NONE instead of a number, so the accessibility label checks for it before calling
  // toFixed.
  const weight = cut(weighIn?.weight);
  return (
    <ScaleProgressCircle
      {...touch}
      {...{ radius, strokeWidth }}
      progressCircle
      imageUri={scaleImages.circleBackground}
      rate={gaugeRate(trend?.progress ?? 0)}
      accessibilityLabel={`${i18n.t('Weight')} ${weight === NONE ? NONE : weight.toFixed(1)} ${unit}`}
      insideComponentsStyle={styles.column}
      insideComponents={
        <>
          <Person avatarSize={inner / 2} nameSize={textSize} />
          <ValueLabel
            value={weight}
            unit={unit}
            textSize={textSize}
            iconName={!dashboard || weighIn?.weight ? 'triangleDown' : undefined}
            iconColor={themes.color.green}
            iconSize={textSize * 0.8}
          />
          <ValueLabel
            value={figure(goalWeight)}
            unit={unit}
            textSize={mixin.fontSize(inner / 3.5)}
            imageSource={scaleImages.goal}
            imageStyle={{ width: inner / 4, height: inner / 4, marginRight: 4 }}
          />
          <Text style={styles.date}>
            {weighIn ? dayjs(weighIn.datetime).format('DD MMM YYYY') : ' '}
          </Text>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  column: { justifyContent: 'space-between' },
  date: { ...mixin.regularFont(12, scaleColors.caption), lineHeight: mixin.line(12, 15) },
});
