/*
 * Edits when, after how long and on which weekdays the watch reminds its wearer to move. The
 * stored setting passes through settingOf both before it is shown and before it is changed, so
 * that times are numbers in either place. Single fields go through updateInActivity and day
 * presses through switchDay; both build on the stored value inside change and send the whole
 * setting. The delay is stored in seconds but shown and chosen in minutes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { WatchSettings } from '@/app/store/types/cache';
import type { RootState } from '@/app/store/types/RootState';
import { wholeWeek } from '@/app/utils/dates/weekDays';
import { range } from '@/app/utils/lists/ranges';
import { ble } from '@/device/ble';
import { isVirell } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import {
  FormPage,
  formStyles,
  PopupFormItem,
  SwitchContent,
  WheelPicker,
  type EditorProps,
} from '@/screens/shared/form';
import { WeekRepeatSelector } from '@/screens/shared/WeekRepeatSelector';
import { mixin, themes } from '@/ui';
import { lists, sideTab } from '../sideTab';
import { useOffered, useWatchSetting } from '../parts/useWatchSetting';
import { itemsOf, minutesText } from '../parts/wheelItems';
import { TimeOfDayPicker, timeRow, WHOLE_DAY } from './timePickers';

/**
 * Where isVirell holds, a delay of 60 minutes or more is written in hours, rounded up: 60 gives 1
 * and 90 gives 2. Other delays are written in minutes.
 */
const delayText = (minutes: number, deviceType?: string) =>
  isVirell(deviceType) && minutes >= 60
    ? `${Math.ceil(minutes / 60)} ${i18n.t('h')}`
    : minutesText(minutes);

interface InactivityAfterPickerProps extends EditorProps<number> {
  /** Minutes. */
  afterRange: number[];
  deviceType?: string;
}

function InactivityAfterPicker(props: InactivityAfterPickerProps) {
  // afterRange and deviceType are taken out so that they aren't spread onto WheelPicker with the
  // editor's props.
  const { afterRange, deviceType, defaultValue = 0, ...editor } = props;
  const items = itemsOf(afterRange, (minutes) => delayText(minutes, deviceType));
  return <WheelPicker {...editor} defaultValue={defaultValue} items={items} />;
}

/** Both times are texts until the watch was read. */
const settingOf = ({ activate, after, start, end, mode = [] }: WatchSettings['inactivity']) => ({
  activate,
  after,
  start: Number(start) || 0,
  end: Number(end) || 0,
  mode,
});
/**
 * The setting after conversion: start and end are numbers here, while the stored ones may be
 * texts.
 */
type Setting = ReturnType<typeof settingOf>;

/** When the watch reminds its wearer to move. */
function InactivityPage() {
  const { held, mayOpen, change } = useWatchSetting('inactivity', ble.getInActivity);
  // While this is false the weekday row isn't rendered, yet updateInActivity still fills in the
  // days of a setting that is on.
  const hasWeekDays = useOffered(ble.isSupportInactivityWeekRepeatMode, false);
  const afterRange = useOffered(ble.getInActivityAfterRange, []);
  const deviceType = useSelector((state: RootState) => state.local.device.type);

  const { activate, after, start, end, mode } = settingOf(held);
  // Rounded up to whole minutes: 3600 gives 60 and 90 gives 2. The way back, 60 * chosen, is
  // exact.
  const minutes = Math.ceil(after / 60);
  const updateInActivity = (wanted: Partial<Setting>) =>
    change((stored) => {
      // wanted is spread last so that the new field wins. The result is a fresh object, so giving
      // it another mode below leaves the stored setting untouched.
      const next = { ...settingOf(stored), ...wanted };
      // Some watches don't tell their days.
      if (next.activate && next.mode.length === 0) next.mode = range(7);
      return ble.setInActivity(next);
    });
  const switchDay = (_: number[], day: number, on: boolean) =>
    change((stored) => {
      const now = settingOf(stored);
      // Filtering wholeWeek keeps the days in its order, whatever the order of the presses. With
      // 1, 3 and 5 stored, switching 3 off gives 1 and 5. Switching off a sole day gives an empty
      // list, so the callback returns false and nothing is sent.
      const days = wholeWeek.filter((each) => (each === day ? on : now.mode.includes(each)));
      // The last one can't be taken away.
      return days.length > 0 && ble.setInActivity({ ...now, mode: days });
    });

  // The time ranges bound each other. With a start of 540 and an end of 1080 the pickers get [0,
  // 1080] and [541, WHOLE_DAY]. An end of 0 counts as not set, and the start may then go up to
  // WHOLE_DAY.
  return (
    <FormPage mayOpen={mayOpen}>
      <SwitchContent
        label={i18n.t('settingsLabel.activate')}
        value={activate}
        onConfirm={(on) => updateInActivity({ activate: on })}
      />
      <PopupFormItem
        label="after"
        value={minutes}
        displayValue={delayText(minutes, deviceType)}
        component={InactivityAfterPicker}
        afterRange={afterRange}
        deviceType={deviceType}
        onConfirm={(chosen: number) => updateInActivity({ after: 60 * chosen })}
      />
      <PopupFormItem
        label="start"
        {...timeRow(start)}
        component={TimeOfDayPicker}
        timeRange={[0, end || WHOLE_DAY]}
        onConfirm={(time: number) => updateInActivity({ start: time })}
      />
      <PopupFormItem
        label="end"
        {...timeRow(end)}
        component={TimeOfDayPicker}
        timeRange={[start + 1, WHOLE_DAY]}
        onConfirm={(time: number) => updateInActivity({ end: time })}
      />
      {hasWeekDays && (
        <View style={styles.repeat}>
          <Text style={formStyles.label}>{i18n.t('settingsLabel.customRepeat')}</Text>
          <WeekRepeatSelector
            value={mode}
            onChange={switchDay}
            color={themes.color.borderColor}
            style={styles.days}
          />
        </View>
      )}
    </FormPage>
  );
}

export const Inactivity = sideTab(InactivityPage, () => ({
  tabBarIconName: 'inactivity',
  tabBarColor: '#c73c77',
  tabBarLabel: i18n.t('INACTIVITY'),
  filterCondition: lists('IInActivityProtocol'),
}));

const styles = StyleSheet.create({
  repeat: { paddingTop: mixin.zoom(12), gap: mixin.zoom(12) },
  // Four fit a line beside the tabs.
  days: { flexWrap: 'wrap', justifyContent: 'flex-start', gap: mixin.zoom(8) },
});
