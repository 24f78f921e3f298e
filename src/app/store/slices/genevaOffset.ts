const HOUR = 3600;

/** Europe changes its clocks on the last Sunday of a month, at 1 o'clock UTC. */
function clockChange(year: number, month: number): number {
  const last = new Date(Date.UTC(year, month + 1, 0));
  return Date.UTC(year, month, last.getUTCDate() - last.getUTCDay(), 1);
}

/** How many seconds Geneva is ahead of UTC. Opening the phone's table of zones for it would hold every start up. */
export function genevaOffset(at: number = Date.now()): number {
  const year = new Date(at).getUTCFullYear();
  return at >= clockChange(year, 2) && at < clockChange(year, 9) ? 2 * HOUR : HOUR;
}
