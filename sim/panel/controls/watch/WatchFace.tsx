/*
 * Draws the watch's face from the device's memory: weather, the time here and in the second zone,
 * steps against their goal, and ringing. The clock hook redraws it each second, which also brings
 * in changes of the memory.
 */
import { useEffect, useState } from 'react';
import type { Device } from '../../../devices/Device';
import './watch.css';

/** Hours and minutes on a clock so many seconds east of Greenwich. */
const timeAt = (moment: number, offset: number) =>
  new Date(moment + offset * 1000).toISOString().slice(11, 16);

/**
 * The browser counts minutes west of Greenwich, so the sign turns: one hour east is -60 there and
 * 3600 here.
 */
const here = (moment: number) => -60 * new Date(moment).getTimezoneOffset();

/** The watch as its wearer sees it. */
export function WatchFace({ device }: { device: Device }) {
  const now = useWatchClock(device);
  const { goals, secondTimeZone, weather } = device.memory;
  // Without any days the weather line is left out.
  const [today] = weather.days;
  return (
    <div className={device.rings ? 'watchFace rings' : 'watchFace'}>
      {today && (
        <span>
          {weather.city} {today.currentTemp}°
        </span>
      )}
      <strong>{timeAt(now, here(now))}</strong>
      <span>
        {secondTimeZone.city} {timeAt(now, secondTimeZone.timeZone)}
      </span>
      <span>
        {device.histories.today().step} / {goals.step}
      </span>
      {device.rings && <em>Ringing</em>}
    </div>
  );
}

function useWatchClock(device: Device): number {
  const [now, setNow] = useState(device.now());
  // Another device restarts the timer; its time appears with the first tick, as useState takes its
  // initial value just once.
  useEffect(() => {
    const timer = setInterval(() => setNow(device.now()), 1000);
    return () => clearInterval(timer);
  }, [device]);
  return now;
}
