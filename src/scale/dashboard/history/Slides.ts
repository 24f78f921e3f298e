import dayjs from 'dayjs';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import type { ScaleMeasurementRecord, ScalePlaceholderRecord } from '@/app/store/types/tarvel';
import { today } from '@/app/utils/dates/days';
import { watched } from '@/app/utils/watched';
import { FIRST_DAY, wallDay, wallMonth } from '../figures';

/** A weigh-in, or a day without one. */
export type Entry = ScaleMeasurementRecord | ScalePlaceholderRecord;

/** The entries of a month, "YYYY-MM"; none when it can't be read. A read that blocks covers the screen meanwhile. */
export type ReadMonth = (month: string, blocks: boolean) => Promise<Entry[] | undefined>;

interface Shown {
  /** Oldest first; empty while the first load is pending. */
  entries: Entry[];
  index: number;
  /** The day that the strip stands on. */
  date: string;
}

const wallTime = ({ datetime }: Entry) => datetime.slice(0, 19);
const inOrder = (entries: Entry[]) =>
  [...entries].sort(
    (one, other) =>
      Number(wallTime(one) > wallTime(other)) - Number(wallTime(one) < wallTime(other)),
  );

/** The strip ends today, though a weigh-in from further east may be tomorrow's. */
const stripDay = (entry: Entry) => (wallDay(entry) < today() ? wallDay(entry) : today());

/** The details' slides: the months that have been loaded, each once and in their order, and the place among them. */
export class Slides {
  readonly shown;
  private entries: Entry[] = [];

  constructor(
    private readonly opened: ScaleMeasurementRecord,
    private readonly read: ReadMonth,
  ) {
    this.shown = watched<Shown>({ entries: [], index: 0, date: stripDay(opened) });
  }

  /** Begins with what the list has read of the weigh-in's month. That is shown also when no other can be read. */
  async open(stored: readonly Entry[] = []): Promise<void> {
    const { opened } = this;
    const now = dayjs().format('YYYY-MM-DDTHH:mm:ss');
    const isOpened = ({ id }: Entry) => id === opened.id;
    const isStored = stored.some(isOpened);
    this.entries = isStored
      ? inOrder(stored.filter((one) => isOpened(one) || wallTime(one) <= now))
      : [opened];
    const month = isStored ? this.monthBeyond(this.entries.findIndex(isOpened)) : wallMonth(opened);
    if (month) await this.load(month, false);
    const index = this.entries.findIndex(isOpened);
    this.select(index < 0 ? this.lastOf(stripDay(opened)) : index);
  }

  /** A swipe or an arrow has led to the slide. */
  async turnTo(index: number): Promise<void> {
    const entry = this.entries[index];
    if (!entry) return;
    this.select(index);
    const month = this.monthBeyond(index);
    if (month && (await this.load(month, true))) this.select(this.lastOf(wallDay(entry)));
  }

  /** The strip has reported the day. It also does so when it has only followed the slides. */
  async pick(date: string): Promise<void> {
    const before = this.shown.get();
    if (date === before.date) return;
    const index = this.lastOf(date);
    if (index >= 0 && before.entries.length > 0) return this.turnTo(index);
    this.shown.set({ ...before, date });
    if (before.entries.length === 0) return;
    await this.load(date.slice(0, 7), true);
    const found = this.lastOf(date);
    this.select(found < 0 ? this.lastOf(before.date) : found);
  }

  private lastOf(day: string): number {
    return this.entries.findLastIndex((entry) => wallDay(entry) === day);
  }

  private select(index: number): void {
    const { entries } = this;
    const entry = entries[index] ?? entries[0];
    if (entry) this.shown.set({ entries, index: Math.max(0, index), date: stripDay(entry) });
  }

  /** The month that goes on where the slide is the first or the last one. */
  private monthBeyond(index: number): string | undefined {
    const entry = this.entries[index];
    if (!entry || (index > 0 && index < this.entries.length - 1)) return undefined;
    const day = dayjs(wallDay(entry))
      .add(index === 0 ? -1 : 1, 'day')
      .format(DATE_FORMAT_DAY);
    return day >= FIRST_DAY && day <= today() ? day.slice(0, 7) : undefined;
  }

  private async load(month: string, blocks: boolean): Promise<boolean> {
    const read = (await this.read(month, blocks))?.filter((entry) => wallDay(entry) <= today());
    if (!read?.length) return false;
    this.entries = inOrder([
      ...this.entries.filter((entry) => wallMonth(entry) !== month),
      ...read,
    ]);
    return true;
  }
}
