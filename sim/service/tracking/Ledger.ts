import { refusal } from '../Site';

/** A sample as it was sent: its time is the phone's wall time, with the offset. */
export interface Sample<Value> {
  datetime: string;
  value: Value;
}

const wallTime = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}(Z|[+-]\d\d:\d\d)$/;
const timeOf = ({ datetime }: Sample<unknown>) => Date.parse(datetime);

/** The samples of one kind, oldest first. Only what is later than all of them is taken. */
export class Ledger<Value> {
  constructor(
    readonly samples: Sample<Value>[],
    private readonly isValue: (value: unknown) => value is Value,
  ) {}

  get latest(): string | null {
    return this.samples.at(-1)?.datetime ?? null;
  }

  add(data: unknown): void {
    if (!this.areSamples(data)) throw refusal(422, 'These are no samples');
    const latest = this.samples.at(-1);
    const isLater = data.every(
      (sample, at) => at === 0 || timeOf(sample) > timeOf(data[at - 1] ?? sample),
    );
    if (!isLater) throw refusal(422, 'Samples come in the order of their times');
    if (latest && data[0] && timeOf(data[0]) <= timeOf(latest))
      throw refusal(409, 'Later samples are known');
    for (const { datetime, value } of data) this.samples.push({ datetime, value });
  }

  /** Those whose wall time begins so: of a month, a day or an hour. */
  of(begin: string): Sample<Value>[] {
    return this.samples.filter(({ datetime }) => datetime.startsWith(begin));
  }

  private areSamples(data: unknown): data is Sample<Value>[] {
    const isSample = (entry: Partial<Sample<unknown>> | null) =>
      wallTime.test(entry?.datetime ?? '') && this.isValue(entry?.value);
    return Array.isArray(data) && data.length > 0 && data.every(isSample);
  }
}
