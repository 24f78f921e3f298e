/*
 * Draws the watch with its readings, the goal ring, the goals and the last call. A clock hook
 * renders it again every second, and each render reads the device's memory and histories afresh.
 * Times are computed from that one moment with the offsets of the two zones, then shown as text or
 * passed to the pictured face.
 */
import { useEffect, useState, type CSSProperties } from 'react';
import { AdjustMode } from '@/app/config/watchAnswers';
import { WeatherType } from '@/app/config/WeatherType';
import type { Device } from '../../devices/Device';
import { hasShownFace, ShownFace } from './ShownFace';
import './watch.css';

/** Hours and minutes on a clock so many seconds east of Greenwich. */
const timeAt = (moment: number, offset: number) =>
  new Date(moment + offset * 1000).toISOString().slice(11, 16);

/** "DAY_PARTLY_CLOUDY" as "partly cloudy". */
export const inWords = (weather: WeatherType) =>
  WeatherType[weather]
    .replace(/^(DAY|NIGHT)_/, '')
    .replaceAll('_', ' ')
    .toLowerCase();

/** The watch as its wearer sees it, with the way to the goal of steps around the time. */
export function WatchFace({ device }: { device: Device }) {
  const now = useWatchClock(device);
  const { goals, timeZone, secondTimeZone, weather, battery } = device.memory;
  const { step } = device.histories.today();
  // Undefined before a forecast has come; the battery level then takes the place of the weather.
  const [today] = weather.days;
  const lastCall = device.calls.at(-1);
  const hasPicture = hasShownFace(device);
  // Built once and placed in one of two spots: inside the case when there is no picture, beside
  // the watch when there is one.
  const readings = (
    <div className={hasPicture ? 'watchFace beside' : 'watchFace'}>
      <span>{today ? `${today.currentTemp}° ${inWords(today.weatherType)}` : `${battery} %`}</span>
      <strong>{timeAt(now, timeZone)}</strong>
      <span>
        {secondTimeZone.city} {timeAt(now, secondTimeZone.timeZone)}
      </span>
      <b>{step}</b>
      {device.rings && <em>Ringing</em>}
      {device.hand !== AdjustMode.NONE && (
        <em>{device.hand === AdjustMode.HOUR ? 'Hour' : 'Minute'} hand unlocked</em>
      )}
    </div>
  );
  // The ring gets the share of the goal, 4000 of 8000 steps being 0.5, and more than 1 once the
  // goal is passed. A goal of 0 counts as 1 to avoid dividing by zero. In the caption, distance is
  // divided from metres, and duration and sleep from seconds: 28,800 is 8 h of sleep.
  return (
    <figure className={device.rings ? 'watch rings' : 'watch'}>
      <div className="watchCase">
        <div className="watchGoal" style={{ '--done': step / (goals.step || 1) } as CSSProperties}>
          {hasPicture ? (
            <ShownFace
              device={device}
              time={timeAt(now, timeZone)}
              secondTime={timeAt(now, secondTimeZone.timeZone)}
            />
          ) : (
            readings
          )}
        </div>
      </div>
      {hasPicture && readings}
      <figcaption>
        Goals: {goals.step} steps, {goals.calorie} kcal, {goals.distance / 1000} km,{' '}
        {goals.duration / 60}&nbsp;min, {goals.sleep / 3600}&nbsp;h of sleep
        <br />
        Last call: {lastCall?.operation ?? 'none yet'}
      </figcaption>
    </figure>
  );
}

/**
 * Asks the device for the time each second instead of counting up, so a clock that was set ahead
 * shows at the next tick. The timer is tied to the device and is replaced when another one is
 * passed in.
 */
function useWatchClock(device: Device): number {
  const [now, setNow] = useState(device.now());
  useEffect(() => {
    const timer = setInterval(() => setNow(device.now()), 1000);
    return () => clearInterval(timer);
  }, [device]);
  return now;
}
