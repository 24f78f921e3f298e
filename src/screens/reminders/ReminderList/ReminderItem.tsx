import { StyleSheet, Text, View } from 'react-native';
import type { DatePattern } from '@/app/config/dateOrders';
import { secTransform } from '@/app/utils/text/minutes';
import { fromMonday, sundayLast } from '@/app/utils/dates/weekDays';
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, themes, Touchable, useAlert } from '@/ui';
import { textWidth } from '@/ui/theme/fittingSize';
import { dayText, iconOf } from '../listedReminders';
import { commonStyles } from '../styles';

/** Thai days have no initials that tell them apart: they come abbreviated already. */
const initialOf = (day: string) =>
  day.endsWith('.') ? day.slice(0, -1) : day.charAt(0).toUpperCase();

interface ReminderItemProps {
  type: number;
  /** Of a reminder that rings once. */
  date?: Date;
  dateOrder: DatePattern;
  /** Minutes after midnight. The -1 of a Virell shows as midnight. */
  time?: number;
  repeat?: readonly number[];
  deleteMode: boolean;
  onPress?: () => void;
  onSwitchMode: () => void;
  /** The person has confirmed it. */
  onRemove?: () => void;
}

/** Of a tile's line, in parts of the type size. A whole week in square letters is wider. */
const WIDEST = 8.5;

/** One tile of the list. */
export function ReminderItem(props: ReminderItemProps) {
  const { type, date, dateOrder, time = 0, repeat = [], deleteMode, onRemove } = props;
  const { alert } = useAlert();
  const icon = iconOf(type);
  const day = date && dayText(date, dateOrder);
  const clock = secTransform(Math.max(time, 0));
  const weekDays = sundayLast(repeat).map((weekDay) => i18n.t('weeks')[fromMonday(weekDay)] ?? '');
  const initials = weekDays.map(initialOf).join(',');
  const name = [i18n.t(icon), day, clock, ...weekDays].filter(Boolean).join(', ');
  const askToRemove = () =>
    alert({ labels: i18n.t('deleteReminder'), confirm: true, cancel: true, onConfirm: onRemove });

  return (
    <View style={commonStyles.cell}>
      <Touchable
        accessibilityLabel={name}
        onPress={props.onPress}
        onLongPress={props.onSwitchMode}
        style={styles.tile}
      >
        <Icon name={icon} size={zoom(44)} color={themes.color.red} />
        <Text style={styles.line}>{day}</Text>
        <Text style={commonStyles.h1}>{clock}</Text>
        <Text style={[styles.line, textWidth(initials) > WIDEST && styles.crowded]}>
          {initials}
        </Text>
      </Touchable>
      {deleteMode && (
        <Icon
          name="close"
          size={zoom(22)}
          accessibilityLabel={`${i18n.t('buttonTitle.delete')} ${name}`}
          onPress={askToRemove}
          style={styles.remove}
        />
      )}
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: zoom(2), paddingVertical: zoom(12) },
  // An empty line keeps its room, so that the times of a row stand level.
  line: { ...commonStyles.h4, minHeight: commonStyles.h4.lineHeight },
  crowded: { fontSize: zoom(11), letterSpacing: 0 },
  remove: { position: 'absolute', top: zoom(4), right: zoom(10) },
});
