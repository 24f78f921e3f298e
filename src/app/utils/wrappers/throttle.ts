import debounce from 'lodash.debounce';

export { debounce };

interface Edges {
  leading?: boolean;
  trailing?: boolean;
}

/** Runs the function at most once in every `wait` ms, at the first call and for the last one of the period. */
export function throttle<Run extends (...args: never[]) => unknown>(
  run: Run,
  wait?: number,
  { leading = true, trailing = true }: Edges = {},
) {
  return debounce(run, wait, { leading, maxWait: wait, trailing });
}
