const MINUTE = 60_000;

const twoDigits = (value: number) => String(value).padStart(2, '0');

function offsetText(minutes: number): string {
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : '+'}${twoDigits(Math.floor(size / 60))}:${twoDigits(size % 60)}`;
}

/**
 * The phone's wall time with its offset, as "2024-03-05T08:07:06.005+01:00". A first upload has tens of thousands of
 * them, so they are made from what the engine writes fastest.
 */
export function uploadTime(date: Date): string {
  const minutes = -date.getTimezoneOffset();
  const shown = new Date(date.getTime() + minutes * MINUTE);
  return shown.toISOString().slice(0, -1) + offsetText(minutes);
}
