/*
 * Renders the reminders in the store as a grid of tiles and turns presses into navigation or
 * commands to the watch. Presses on a tile and on the add sign go through `whenConnected` before
 * they act. Adding, editing and removing each end the delete mode, which a long press on one tile
 * switches for the whole list. The kind of device decides which pages open and which delete
 * command is sent.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Reminder } from '@/app/store/types/reminders';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { isVirell } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { useDateOrder } from '@/screens/shared/useDateOrder';
import { resetDeleteMode, switchDeleteMode } from '@/services/pairing/deleteModes';
import { Icon, mixin, themes } from '@/ui';
import { dayOf, weekDaysOf } from '../listedReminders';
import { ReminderPage } from '../ReminderPage';
import { commonStyles, modalOverlayStyle } from '../styles';
import { usePageActions } from '../usePageActions';
import { ReminderItem } from './ReminderItem';

/** No watch numbers more reminders, whatever it says of its room. */
const MOST_REMINDERS = 20;

/** The reminders as last read from the watch. Every change goes to the watch and comes back with its list. */
export function ReminderList() {
  const dispatch = useDispatch<AppDispatch>();
  const reminders = useSelector(({ local }: RootState) => local.reminders);
  const hasVirell = useSelector(({ local }: RootState) => isVirell(local.device.type));
  const maxCount = useSelector(({ cache }: RootState) => cache.reminderMaxCount.maxCount);
  // Any value but 0 counts as loading and lays the busy layer over the page.
  const isBusy = useSelector(({ control }: RootState) => control.reminderLoad !== 0);
  // Kept in the store, not in a tile, so that all tiles show or hide their delete sign together
  // and other screens can reset it.
  const deleteMode = useSelector(({ control }: RootState) => control.deleteMode.reminder);
  const dateOrder = useDateOrder();
  const { whenConnected, refuse, open } = usePageActions();

  const add = () => {
    dispatch(resetDeleteMode());
    // With a maximum of 10, nine reminders still let a new one be made and ten are refused. The
    // add sign itself disappears at `MOST_REMINDERS`, so a greater maximum from the watch never
    // takes effect. On a Virell the type page then checks the room for each type as well.
    if (reminders.length >= maxCount) refuse('maxRemindCountAlert');
    else open(hasVirell ? 'ReminderItemsSelect' : 'EditReminder');
  };
  // `index` is the reminder's id, as the tiles below pass it, and not its place in the list. The
  // editor gets it under that same name.
  const edit = (index: number) => {
    open(hasVirell ? 'EditReminderOne' : 'EditReminder', { index });
    dispatch(resetDeleteMode());
  };
  // Sends the command without waiting for it and leaves the list in the store alone. The delete
  // mode ends at once, before the watch has answered.
  const remove = (reminder: Reminder) => {
    const deleteFromWatch = hasVirell ? ble.remindOneDeleteReminder : ble.deleteReminder;
    void deleteFromWatch(reminder.id, reminder);
    dispatch(resetDeleteMode());
  };

  // An empty list centres its content and shows the invitation instead of the grid. If a load is
  // running too, the content turns transparent but keeps its place, so the spinner does not stand
  // on top of the text.
  const isEmpty = reminders.length === 0;
  return (
    <View style={commonStyles.container}>
      <ReminderPage
        title={i18n.t('reminders')}
        contentStyle={isEmpty && [commonStyles.center, isBusy && styles.unread]}
      >
        {isEmpty ? (
          <Text style={commonStyles.h2}>{i18n.t('ADDREMINDER')}</Text>
        ) : (
          <View style={commonStyles.grid}>
            {reminders.map((reminder) => (
              <ReminderItem
                key={reminder.id}
                type={reminder.remindType}
                date={dayOf(reminder)}
                dateOrder={dateOrder}
                time={reminder.time}
                repeat={weekDaysOf(reminder)}
                deleteMode={deleteMode}
                onPress={() => whenConnected(() => edit(reminder.id))}
                onSwitchMode={() => whenConnected(() => dispatch(switchDeleteMode('reminder')))}
                onRemove={() => whenConnected(() => remove(reminder))}
              />
            ))}
          </View>
        )}
        {reminders.length < MOST_REMINDERS && (
          <Icon
            name="add"
            size={mixin.zoom(56)}
            accessibilityLabel={i18n.t('ADDREMINDER')}
            onPress={() => whenConnected(add)}
            style={styles.add}
          />
        )}
      </ReminderPage>
      {isBusy && (
        <View style={styles.busy}>
          <ActivityIndicator size="large" color={themes.color.red} />
        </View>
      )}
    </View>
  );
}

/**
 * In `busy` the overlay style is spread last, so it wins wherever it sets the same property as the
 * styles before it.
 */
const styles = StyleSheet.create({
  // The invitation stands where the sign turns.
  unread: { opacity: 0 },
  add: { alignSelf: 'center', marginVertical: mixin.zoom(16) },
  busy: { ...StyleSheet.absoluteFill, ...commonStyles.center, ...modalOverlayStyle },
});
