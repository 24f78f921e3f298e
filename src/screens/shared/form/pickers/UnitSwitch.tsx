/*
 * Shows one button for each measurement system, metric first, and marks the one equal to `unit`.
 * It keeps no choice of its own, so the mark moves only when the parent passes another `unit`.
 */
import { StyleSheet, View } from 'react-native';
import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { mixin } from '@/ui';
import { FormButton } from '../Operation';

interface UnitSwitchProps {
  /** What each system calls the unit. */
  texts: Record<MeasurementSystem, string>;
  unit: MeasurementSystem;
  /**
   * Also called for the system already selected; `UnitPicker` ignores that case.
   */
  onChange: (unit: MeasurementSystem) => void;
}

export const UnitSwitch = ({ texts, unit, onChange }: UnitSwitchProps) => (
  <View role="radiogroup" style={styles.buttons}>
    {([METRIC, IMPERIAL] as const).map((system) => (
      <FormButton
        key={system}
        title={texts[system]}
        selected={system === unit}
        style={styles.button}
        onPress={() => onChange(system)}
      />
    ))}
  </View>
);

const { zoom } = mixin;
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: zoom(8), marginTop: zoom(16) },
  button: { minWidth: zoom(44) },
});
