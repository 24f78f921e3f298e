/*
 * Lets the wearer pick the snooze time of the watch's alarms. The picker builds its wheel from the
 * range that the watch offers, and the page sends the confirmed choice.
 */
import { rangeList, type Choices } from '@/app/utils/lists/ranges';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, PopupFormItem, WheelPicker, type EditorProps } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useOffered, useWatchSetting } from '../parts/useWatchSetting';
import { itemsOf, minutesText } from '../parts/wheelItems';

function SnoozePicker({ defaultValue = 5, ...editor }: EditorProps<number>) {
  // The fallback is marked as a list but names no values. rangeList turns the range into the
  // numbers of the wheel.
  const range = useOffered<Choices>(ble.getSnoozeRange, { isList: true });
  const items = itemsOf(rangeList(range), minutesText);
  return <WheelPicker {...editor} defaultValue={defaultValue} items={items} />;
}

/** After how long an alarm rings again. */
function SnoozePage() {
  // Minutes are held and shown, but the call to the watch takes 60 times as much: a choice of 10
  // is sent as 600.
  const { held, mayOpen, change } = useWatchSetting('snooze', ble.getSnooze);
  return (
    <FormPage mayOpen={mayOpen}>
      <PopupFormItem
        label="minutes"
        value={held.minutes}
        displayValue={minutesText(held.minutes)}
        component={SnoozePicker}
        onConfirm={(minutes: number) => change(() => ble.setSnooze(60 * minutes))}
      />
    </FormPage>
  );
}

export const Snooze = sideTab(SnoozePage, () => ({
  tabBarIconName: 'snooze',
  tabBarColor: '#d06084',
  tabBarLabel: i18n.t('SNOOZE'),
  filterCondition: lists('ISnoozeProtocol'),
}));
