// An agreed name without a caller here.
/** A gate that lets one call through in each period. */
export function chokeFn(period = 300) {
  let busy = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  return (run?: unknown): ReturnType<typeof setTimeout> | undefined => {
    if (busy) return timer;
    busy = true;
    // First, so that a call that fails doesn't shut the gate for good.
    timer = setTimeout(() => {
      busy = false;
    }, period);
    if (typeof run === 'function') run();
    return timer;
  };
}
