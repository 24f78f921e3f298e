/**
 * Keeps at most one repeating timer for each key in a shared map: adding one first stops its
 * predecessor, and clearing a key that holds none does nothing.
 */
export enum BLE_INTERVAL {
  RECONNECT = 'reconnect',
  REFRESHDATA = 'refresh_data',
  REFRESHWEATHER = 'refresh_weather',
}

type Timer = ReturnType<typeof setInterval>;

const held = new Map<BLE_INTERVAL, Timer>();

/** Holds the timer in place of the one before. */
export function addBleInterval(key: BLE_INTERVAL, timer: Timer): void {
  clearBleInterval(key);
  held.set(key, timer);
}

export function clearBleInterval(key: BLE_INTERVAL): void {
  const timer = held.get(key);
  if (timer !== undefined) clearInterval(timer);
  held.delete(key);
}
