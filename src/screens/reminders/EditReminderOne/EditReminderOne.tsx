import dayjs from 'dayjs';
import { useState } from 'react';
import { DatePattern } from '@/app/config/dateOrders';
import { RemindType } from '@/app/config/reminders';
import { equalDays, equalMonths } from '@/app/utils/dates/comparing';
import { clipTime } from '@/app/utils/dates/parts';
import { minTransform } from '@/app/utils/text/minutes';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { useParams } from '@/screens/shared/useParams';
import { WeekRepeatSelector } from '@/screens/shared/WeekRepeatSelector';
import { DatePickerModal } from '../DatePickerModal';
import { EditorPage, Field, FieldRow, Section, timeText } from '../editing/fields';
import { tileOf } from '../editing/remindOneTypeTiles';
import { hasPassedToday, minutesNow, raisedTime } from '../editing/rules';
import { TypeTile } from '../editing/TypeTile';
import { ModalType, useEditor } from '../editing/useEditor';
import { dayText } from '../listedReminders';
import { minutesOf } from '../offeredTimes';
import { TimePickerModal } from '../TimePickerModal';
import { usePageActions } from '../usePageActions';
import { IntervalPickerModal, intervalText } from './IntervalPickerModal';
import { draftOf, heldDraft, recordOf, shapeOf } from './remindOneData';

const kind = {
  heldDraft,
  recordOf,
  add: ble.remindOneAddReminder,
  edit: ble.remindOneEditReminder,
};

/** The time that the sheet chooses, and where it starts while that has no value. */
interface Choosing {
  field: 'time' | 'endTime';
  start: number;
}

/** Adds or changes a reminder of a Virell: an event, an alarm, or one that repeats between two times. */
export function EditReminderOne() {
  const { config } = useParams<'EditReminderOne'>();
  const editor = useEditor(kind, (opened) =>
    opened ? draftOf(opened) : { remindType: config?.value ?? RemindType.CLOCK, weekDays: [] },
  );
  const { draft, setDraft, sheet, showSheet } = editor;
  const { remindType, time, day, weekDays, interval } = draft;
  const { whenConnected, backToList } = usePageActions();
  const tile = tileOf(remindType);
  const shape = shapeOf(remindType);

  const [choosing, setChoosing] = useState<Choosing>({ field: 'time', start: 0 });
  const timeField = (title: string, field: Choosing['field'], startHour?: number) => (
    <Field
      title={title}
      value={timeText(draft[field])}
      onPress={() => {
        setChoosing({ field, start: startHour ? startHour * 60 : minutesNow() });
        showSheet(ModalType.TIME);
      }}
    />
  );

  return (
    <>
      <EditorPage onLeave={backToList} onSave={() => whenConnected(editor.save)}>
        <FieldRow>
          <TypeTile icon={tile.icon} />
        </FieldRow>
        {shape === 'event' && (
          <FieldRow>
            {timeField(i18n.t('TIME'), 'time')}
            <Field
              title={i18n.t('DATE')}
              value={day && dayText(day, DatePattern.DDMMYY)}
              onPress={() => showSheet(ModalType.DATE)}
            />
          </FieldRow>
        )}
        {shape === 'alarm' && (
          <>
            <FieldRow>{timeField(i18n.t('TIME'), 'time')}</FieldRow>
            <Section title={i18n.t('customRepeat')}>
              <WeekRepeatSelector value={weekDays} onChange={editor.chooseWeekDays} />
            </Section>
          </>
        )}
        {shape === 'repeated' && (
          <>
            <FieldRow>
              {timeField(i18n.t('beginTime'), 'time', 8)}
              {timeField(i18n.t('endTime'), 'endTime', 20)}
            </FieldRow>
            <FieldRow>
              <Field
                title={i18n.t('customRepeat')}
                value={interval === undefined ? undefined : intervalText(interval)}
                onPress={() => showSheet(ModalType.ITEM)}
              />
            </FieldRow>
          </>
        )}
      </EditorPage>
      <TimePickerModal
        {...sheet(ModalType.TIME)}
        values={minTransform(draft[choosing.field] ?? choosing.start)}
        minTime={day && (equalDays(day) === 0 || equalMonths(day) < 0) ? clipTime() : [0, 0]}
        onOK={(chosen) =>
          setDraft({ ...draft, [choosing.field]: raisedTime(minutesOf(chosen), day) })
        }
      />
      <DatePickerModal
        {...sheet(ModalType.DATE)}
        values={[]}
        minDate={dayjs()
          .add(hasPassedToday(time) ? 1 : 0, 'day')
          .toDate()}
        dateFormat={DatePattern.DDMMYY}
        onOK={editor.chooseDay}
      />
      <IntervalPickerModal
        {...sheet(ModalType.ITEM)}
        config={tile}
        onOK={([hours]) => setDraft({ ...draft, interval: Number(hours) })}
      />
    </>
  );
}
