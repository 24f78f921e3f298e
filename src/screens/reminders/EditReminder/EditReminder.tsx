import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RemindType, type RemindMode } from '@/app/config/reminders';
import { clipDate, clipTime } from '@/app/utils/dates/parts';
import { minTransform } from '@/app/utils/text/minutes';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { useDateOrder } from '@/screens/shared/useDateOrder';
import { AlertMenu, Icon, mixin, themes } from '@/ui';
import { WeekRepeatSelector } from '@/screens/shared/WeekRepeatSelector';
import { DatePickerModal } from '../DatePickerModal';
import { EditorPage, Field, FieldRow, Section, timeText } from '../editing/fields';
import { isTodayOrEarlier, raisedTime } from '../editing/rules';
import { ModalType, useEditor } from '../editing/useEditor';
import { dayText, iconOf } from '../listedReminders';
import { minutesOf } from '../offeredTimes';
import { TimePickerModal } from '../TimePickerModal';
import { usePageActions } from '../usePageActions';
import { draftOf, recordOf } from './remindData';
import { ReminderTypeModal } from './ReminderTypeModal';

const kind = { heldDraft: draftOf, recordOf, add: ble.addReminder, edit: ble.editReminder };

/** Without a type, those of a plain reminder; nothing where the watch can't be asked. */
const modesOf = (type = RemindType.CLOCK) =>
  ble.getSupportedRemindModeByType(type).catch(() => undefined);

/** Adds or changes a reminder of any watch but a Virell. */
export function EditReminder() {
  const editor = useEditor(kind, draftOf);
  const { draft, setDraft, sheet, showSheet } = editor;
  const { remindType, remindMode, time, day, weekDays } = draft;
  const { whenInFront, backToList } = usePageActions();
  const dateOrder = useDateOrder();

  const [firstType] = useState(remindType);
  const [allowedModes, setAllowedModes] = useState<readonly RemindMode[]>();
  useEffect(() => void modesOf(firstType).then(setAllowedModes), [firstType]);

  const chooseType = async (type: RemindType) => {
    setDraft({ ...draft, remindType: type });
    const modes = await modesOf(type);
    setAllowedModes(modes);
    if (modes)
      setDraft((now) => ({ ...now, remindMode: modes.find((mode) => mode === now.remindMode) }));
  };
  const showTypes = () => showSheet(ModalType.REMINDER);

  return (
    <>
      <EditorPage onLeave={backToList} onSave={() => whenInFront(editor.save)}>
        <FieldRow>
          {remindType === undefined ? (
            <Field title={i18n.t('ICON')} onPress={showTypes} />
          ) : (
            <Icon
              name={iconOf(remindType)}
              size={mixin.zoom(73)}
              color={themes.color.red}
              accessibilityLabel={`${i18n.t('ICON')}, ${i18n.t(iconOf(remindType))}`}
              onPress={showTypes}
            />
          )}
        </FieldRow>
        <FieldRow>
          <Field
            title={i18n.t('TIME')}
            value={timeText(time)}
            onPress={() => showSheet(ModalType.TIME)}
          />
          <Field
            title={i18n.t('DATE')}
            value={day && dayText(day, dateOrder)}
            onPress={() => showSheet(ModalType.DATE)}
          />
        </FieldRow>
        <Section title={i18n.t('customRepeat')}>
          <WeekRepeatSelector value={weekDays} onChange={editor.chooseWeekDays} />
        </Section>
        <Section title={i18n.t('alertType')}>
          <AlertMenu
            value={remindMode}
            supportModes={allowedModes}
            onChange={(mode) => setDraft({ ...draft, remindMode: mode })}
            style={styles.modes}
          />
        </Section>
      </EditorPage>
      <ReminderTypeModal {...sheet(ModalType.REMINDER)} onValueChange={chooseType} />
      <TimePickerModal
        {...sheet(ModalType.TIME)}
        values={time === undefined ? [] : minTransform(time)}
        minTime={isTodayOrEarlier(day) ? clipTime() : [0, 0]}
        onOK={(chosen) => setDraft({ ...draft, time: raisedTime(minutesOf(chosen), day) })}
      />
      <DatePickerModal
        {...sheet(ModalType.DATE)}
        values={day ? clipDate(day) : []}
        minDate={new Date()}
        dateFormat={dateOrder}
        onOK={editor.chooseDay}
      />
    </>
  );
}

const styles = StyleSheet.create({ modes: { gap: mixin.zoom(4) } });
