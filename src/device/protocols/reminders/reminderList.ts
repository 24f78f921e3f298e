import type { ProtocolEvent, Subscription } from '@/app/calls/ProtocolEvent';
import { sameValue } from '@/app/calls/sameValue';
import { toldOverThisLink } from '@/app/calls/thisLink';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { Reminder } from '@/app/store/types/reminders';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { freeId, listed, withNewId } from './newReminderId';
import { resetRemindersAction } from './storedReminders';

interface ReminderProtocol<Data> {
  getAllRemind: (all: boolean) => Promise<Data[]>;
  addRemind: (reminder: Data) => Promise<unknown>;
  editRemind: (id: number, reminder: Data) => Promise<unknown>;
  deleteRemind: (id: number) => Promise<unknown>;
}

const listedAs = (id: number) => listed().find((reminder) => reminder.id === id);

/** One that rings once is switched off when it has rung. */
const isSame = (one: Reminder, other: Reminder): boolean =>
  sameValue({ ...one, isEnable: true }, { ...other, isEnable: true });

/**
 * The watch's reminders. Every change goes to the watch, and the app then shows what the watch holds. A change that it
 * refuses changes nothing.
 */
export function reminderList<Data extends { id: number; isEnable: boolean }>(
  protocol: ReminderProtocol<Data>,
  /** How many ids the watch knows. */
  ids: number,
  toListed: (reminder: Data) => Reminder,
  /** Of a watch that doesn't tell of every change made on it. */
  mayHaveChanged = () => false,
) {
  type Written = Omit<Data, 'id' | 'isEnable'>;

  const show = (reminders: Data[]): void => {
    toldOverThisLink().set(protocol, true);
    stateStore.dispatch(resetRemindersAction(reminders.map(toListed)));
  };
  const read = async (): Promise<void> => show(await protocol.getAllRemind(true));
  const sync = (): Promise<void> =>
    whileLoading(() => read().catch(noop), { counter: AppActions.reminderLoad });

  /** Fails when the watch has to be asked for its list and doesn't tell it. */
  const catchUp = async (): Promise<void> => {
    const isKnown = toldOverThisLink().has(protocol);
    if (!isKnown || mayHaveChanged() || freeId(ids) === undefined) await read();
  };

  /** A watch that fails to answer may have taken the change all the same. */
  async function change(send: () => Promise<unknown>): Promise<void> {
    await send().catch(() => toldOverThisLink().delete(protocol));
    void sync();
  }

  /** The watch may have dropped the reminder that the page showed, and given its id to another. */
  const changeShown = (shown: Reminder | undefined, send: () => Promise<unknown>): Promise<void> =>
    change(async () => {
      await catchUp();
      if (!shown || !listed().some((reminder) => isSame(reminder, shown)))
        throw new Error('The watch holds another reminder');
      await send();
    });

  const enabled = (id: number, reminder: Written) => ({ ...reminder, id, isEnable: true }) as Data;

  return {
    sync,
    /** Fails when the list has to be read first and can't be: the new one might take the place of another. */
    async add(reminder: Written): Promise<void> {
      await catchUp();
      await change(() => withNewId(ids, (id) => protocol.addRemind(enabled(id, reminder))));
    },
    edit: (id: number, reminder: Written, shown = listedAs(id)) =>
      changeShown(shown, () => protocol.editRemind(id, enabled(id, reminder))),
    remove: (id: number, shown = listedAs(id)) =>
      changeShown(shown, () => protocol.deleteRemind(id)),
    /** Takes the lists that the watch sends unasked. */
    follow: (event: ProtocolEvent<Data[]>): Subscription =>
      event.addListener((all) => show([...all].sort((one, other) => one.id - other.id))),
  };
}
