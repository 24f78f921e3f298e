const FIFTEEN_MINUTES = 900_000;

type TimeOf<Sample> = (sample: Sample) => number;

/** Of samples with the same time, which lie side by side, the last. */
export const onePerMillisecond = <Sample>(
  samples: readonly Sample[],
  timeOf: TimeOf<Sample>,
): Sample[] =>
  samples.filter((sample, at) => {
    const next = samples[at + 1];
    return next === undefined || timeOf(next) !== timeOf(sample);
  });

/** Of samples in the order of their times, those that may go out now: none from far ahead of the phone's clock. */
export function sendable<Sample>(samples: readonly Sample[], timeOf: TimeOf<Sample>): Sample[] {
  const end = Date.now() + FIFTEEN_MINUTES;
  return onePerMillisecond(samples, timeOf).filter((sample) => timeOf(sample) < end);
}
