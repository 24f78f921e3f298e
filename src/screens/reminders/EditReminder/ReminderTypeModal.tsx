import { StyleSheet, View } from 'react-native';
import { RemindType } from '@/app/config/reminders';
import { TypeTile } from '../editing/TypeTile';
import { iconOf } from '../listedReminders';
import { Sheet, type SheetProps } from '../Sheet';
import { commonStyles } from '../styles';

const { SPORT, SLEEP, EAT, MEDICINE, WAKEUP, MEETING, BILL, DRINK, CUSTOM } = RemindType;
const offered = [SPORT, SLEEP, EAT, MEDICINE, WAKEUP, MEETING, BILL, DRINK, CUSTOM];

interface ReminderTypeModalProps extends SheetProps {
  onValueChange: (type: RemindType) => void;
}

/** Chooses what a reminder is about, with one press. */
export function ReminderTypeModal({ visible, onValueChange, onClose }: ReminderTypeModalProps) {
  const choose = (type: RemindType) => {
    onValueChange(type);
    onClose();
  };
  return (
    <Sheet visible={visible} onClose={onClose}>
      <View style={styles.grid}>
        {offered.map((type) => (
          <TypeTile key={type} icon={iconOf(type)} onPress={() => choose(type)} />
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  grid: { ...commonStyles.content, ...commonStyles.grid, alignContent: 'center' },
});
