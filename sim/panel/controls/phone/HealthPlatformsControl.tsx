/*
 * Shows which platforms are linked, what they received from the app, and how they answer it.
 * Everything shown comes from one call of platforms() at each drawing; the only way back is
 * setReception, which the choice calls with the chosen key.
 */
import dayjs from 'dayjs';
import type { HealthPlatforms, Reception } from '../../../phone/modules/healthProvider';
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';

interface Module {
  /**
   * With never[] as parameters, operations of any parameters fit this signature, as the named ones
   * below have to.
   */
  [operation: string]: (...args: never[]) => unknown;
  platforms: () => HealthPlatforms;
  setReception: (reception: Reception) => void;
}

/**
 * The position is the sportType, so the order matters: 0 is a ride, 4 a swim.
 */
const kinds = ['Ride', 'Run', 'Hike', 'Walk', 'Swim'];
/**
 * A sportType of 1 and 5012.4 metres give "Run, 5012 m". A sportType beyond the list, such as 9,
 * reads "Workout".
 */
const shown = (fields: Record<string, unknown>) =>
  `${kinds[Number(fields.sportType)] ?? 'Workout'}, ${Math.round(Number(fields.distanceInMeters))} m`;

/** Strava and Google Fit, as their user sees them. */
export const control: PanelControl = {
  title: 'Strava and Google Fit',
  group: 'Phone',
  place: 64,
  Control: ({ phone }) => {
    const platforms = phone.module<Module>('HealthProviderModule');
    // Both lists are drawn from their last entry back. A workout's key counts from the start, so
    // the third keeps key 3 when a fourth arrives above it.
    const { strava, googleFit, reception, received, weighIns } = platforms.platforms();
    // A platform that isn't linked leaves a falsy entry, which has to go before the names are
    // joined.
    const linked = [strava && 'Strava', googleFit && 'Google Fit'].filter(Boolean);
    return (
      <>
        <p>Linked: {linked.join(', ') || 'none'}</p>
        <Choice
          label="What the app sends"
          value={reception}
          options={{ accept: 'Is taken', refuse: 'Is refused', fail: 'Fails' }}
          onChange={platforms.setReception}
        />
        {received.length > 0 && (
          <ol reversed>
            {received.toReversed().map(({ from, workout }, at) => (
              <li key={received.length - at}>
                {dayjs(String(workout.startTime)).format('DD/MM HH:mm')} {shown(workout)} ({from})
              </li>
            ))}
          </ol>
        )}
        {weighIns.length > 0 && (
          <ol reversed aria-label="Weigh-ins in Google Fit">
            {weighIns.toReversed().map(({ recordTimestamp: time, weight, heartRate }) => (
              <li key={time}>
                {dayjs(time).format('DD/MM HH:mm')}{' '}
                {[weight && `${weight.toFixed(1)} kg`, heartRate && `${heartRate} bpm`]
                  .filter(Boolean)
                  .join(', ')}
              </li>
            ))}
          </ol>
        )}
      </>
    );
  },
};
