import { useState } from 'react';
import { useSelector } from 'react-redux';
import { sameValue } from '@/app/calls/sameValue';
import type { Reminder } from '@/app/store/types/reminders';
import type { RootState } from '@/app/store/types/RootState';
import { combineDate } from '@/app/utils/dates/parts';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { useParams } from '@/screens/shared/useParams';
import { Toast } from '@/ui';
import { usePageActions } from '../usePageActions';
import { hasPassedToday, isTodayOrEarlier, judge, utcText, type When } from './rules';

export enum ModalType {
  REMINDER = 0,
  TIME = 1,
  DATE = 2,
  ITEM = 3,
}

/** What differs between the two kinds of watch. */
export interface ReminderKind<Draft, Written> {
  /** As the watch holds it, where the editor may start with a time that isn't set. */
  heldDraft: (opened: Reminder) => Draft;
  /** What the watch gets; nothing while a choice is missing. */
  recordOf: (draft: Draft, createTime: string) => Written | undefined;
  add: (record: Written) => Promise<unknown>;
  edit: (id: number, record: Written, opened: Reminder) => Promise<unknown>;
}

/** The choices of an editor, its sheets and its way to the watch. With the parameter `index` it edits the reminder of that id. */
export function useEditor<Draft extends When, Written>(
  kind: ReminderKind<Draft, Written>,
  firstDraft: (opened?: Reminder) => Draft,
) {
  const { index } = useParams<'EditReminder' | 'EditReminderOne'>();
  const reminders = useSelector(({ local }: RootState) => local.reminders);
  const [opened] = useState(() => reminders.find(({ id }) => id === index));
  const [draft, setDraft] = useState(() => firstDraft(opened));
  const [shownSheet, showSheet] = useState<ModalType>();
  const { refuse, backToList } = usePageActions();

  const chooseDay = (date: readonly string[]) => {
    const day = combineDate(date, []);
    if (isTodayOrEarlier(day) && hasPassedToday(draft.time))
      Toast.show(i18n.t('dateNotAccepted'), Toast.SHORT);
    else setDraft({ ...draft, day, weekDays: [] });
  };

  const save = () => {
    const now = utcText(new Date());
    const record = kind.recordOf(draft, now);
    if (!record) return refuse('saveReminderCondition');
    if (!ble.isConnected()) return refuse('unConnectAlert');
    const isChanged = !!opened && !sameValue(record, kind.recordOf(kind.heldDraft(opened), now));
    const verdict = judge(draft, reminders, opened, isChanged);
    if (verdict === 'write')
      (opened ? kind.edit(opened.id, record, opened) : kind.add(record)).catch(noop);
    else if (verdict !== 'unchanged') return refuse(verdict);
    backToList();
  };

  return {
    draft,
    setDraft,
    chooseDay,
    chooseWeekDays: (weekDays: number[]) => setDraft({ ...draft, weekDays, day: undefined }),
    showSheet,
    sheet: (type: ModalType) => ({
      visible: shownSheet === type,
      onClose: () => showSheet(undefined),
    }),
    save,
  };
}
