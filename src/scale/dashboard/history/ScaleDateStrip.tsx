import { StyleSheet } from 'react-native';
import { useToday } from '@/app/store/useToday';
import { DatePickerType, DateStrip, screenStyles, themes } from '@/ui';
import { FIRST_DAY } from '../figures';
import { scaleColors } from '../scaleColors';

interface ScaleDateStripProps {
  type: DatePickerType;
  /** "YYYY-MM-DD", as is what it reports: once when it is first shown, and at every change, its caller's too. */
  selectedDate: string;
  onChange: (date: string) => void;
}

export const ScaleDateStrip = (props: ScaleDateStripProps) => (
  <DateStrip
    {...props}
    startDate={FIRST_DAY}
    endDate={useToday()}
    selectedColor={scaleColors.teal}
    style={styles.strip}
  />
);

const styles = StyleSheet.create({
  strip: {
    width: screenStyles.width,
    height: 60,
    fontSize: 20,
    fontFamily: themes.fontFamily.Bold,
  },
});
