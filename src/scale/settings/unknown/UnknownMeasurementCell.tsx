import { StyleSheet, View } from 'react-native';
import type { ScaleMeasurementRecord } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { CalendarBadge } from '@/scale/dashboard/CalendarBadge';
import { figure, monthName, wallClock, wallDay } from '@/scale/dashboard/figures';
import { scaleColors } from '@/scale/dashboard/scaleColors';
import { ValueLabel } from '@/scale/dashboard/ValueLabel';
import { mixin } from '@/ui';
import { SwipeRow } from '@/ui/swiping/SwipeRow';
import { Tick } from '../pieces';

interface UnknownMeasurementCellProps {
  weighIn: ScaleMeasurementRecord;
  unit: string;
  selected: boolean;
  onToggle: () => void;
  onDelete: () => void;
}

export function UnknownMeasurementCell(props: UnknownMeasurementCellProps) {
  const { weighIn, unit, selected, onToggle, onDelete } = props;
  const [, month = 0, day] = wallDay(weighIn).split('-').map(Number);
  const weight = figure(weighIn.weight);
  const textSize = mixin.fontSize(20);
  return (
    <SwipeRow onDelete={onDelete}>
      {(isOpen) => (
        <View testID="unknown weigh-in" style={styles.row}>
          <CalendarBadge iconSize={zoom(60)} month={monthName(month - 1).toUpperCase()} day={day} />
          <View style={styles.cell}>
            <ValueLabel title={i18n.t('Hour')} value={wallClock(weighIn)} textSize={textSize} />
          </View>
          <View style={styles.cell}>
            <ValueLabel
              title={i18n.t('settingsLabel.weight')}
              value={weight}
              unit={unit}
              textSize={textSize}
            />
          </View>
          <View style={styles.tick}>
            {!isOpen && <Tick label={`${weight} ${unit}`} checked={selected} onPress={onToggle} />}
          </View>
        </View>
      )}
    </SwipeRow>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: zoom(4),
    paddingHorizontal: zoom(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: scaleColors.line,
  },
  cell: { flex: 1 },
  tick: { width: 44 },
});
