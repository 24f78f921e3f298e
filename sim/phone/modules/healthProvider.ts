/*
 * Plays Strava and Google Fit towards the app and keeps what they receive in a record on the
 * phone's disk. A sign-in shows a dialog whose answer sets a link flag. Uploads, weigh-ins and
 * logouts first pass one gate, which may throw or turn them away depending on the chosen
 * reception. Changes go through one helper that also tells the phone about them, so whoever plays
 * the platforms can follow along.
 */
import type {
  HealthProviderModule,
  TarvelMeasurement,
} from '@/sync/healthPlatforms/HealthProviderModule';
import { keptRecord } from '../jsonFile';
import type { PhoneModule } from '../Phone';

/** What becomes of what the app hands over. */
export type Reception = 'accept' | 'refuse' | 'fail';

export interface HealthPlatforms {
  strava: boolean;
  googleFit: boolean;
  /** Google Fit takes weigh-ins. */
  scale: boolean;
  reception: Reception;
  /** What arrived, the latest last. */
  received: { from: string; workout: Record<string, unknown> }[];
  /** One for each time. */
  weighIns: TarvelMeasurement[];
}

const start: HealthPlatforms = {
  strava: false,
  googleFit: false,
  scale: false,
  reception: 'accept',
  received: [],
  weighIns: [],
};

const buttons = ['Allow', 'Refuse', 'Fail'];

/** Strava and Google Fit, with the page on which a person lets the app in. */
export const module: PhoneModule = {
  name: 'HealthProviderModule',
  create: (phone) => {
    const { get: read, set } = keptRecord(phone.disk, 'healthPlatforms.json', start);
    const write = (change: Partial<HealthPlatforms>) => {
      set(change);
      phone.changed();
    };
    // Answers with the flag as it stands afterwards, not with the button. Refuse, or no button at
    // all, writes nothing, so a platform that was linked earlier stays linked and still gives
    // true.
    const ask = async (platform: 'strava' | 'googleFit' | 'scale', message: string) => {
      const pressed = buttons[await phone.dialogs.show({ message, buttons })];
      if (pressed === 'Fail') throw new Error('The sign-in is out of order');
      if (pressed === 'Allow') write({ [platform]: true });
      return read()[platform];
    };
    /** Whether it is taken at all. */
    const receive = (isLinked: boolean) => {
      // Failure is tested before the link, so a broken platform throws even for someone who never
      // signed in, while 'refuse' gives a quiet false.
      if (read().reception === 'fail') throw new Error('The platform is out of order');
      return isLinked && read().reception === 'accept';
    };
    const weighInsBut = (time: number) =>
      read().weighIns.filter((one) => one.recordTimestamp !== time);
    const operations = {
      isLoginStrava: () => read().strava,
      loginStrava: () => ask('strava', 'Strava: let Rivanta add your workouts?'),
      logoutStrava: () => {
        // Only the throw matters here: under 'fail' the logout stops before the flag is cleared,
        // while 'refuse' doesn't hold it up.
        receive(true);
        write({ strava: false });
      },
      isSupportGoogleFit: () => phone.state.os === 'android',
      isLoginGoogleFit: () => read().googleFit,
      loginGoogleFit: () => ask('googleFit', 'Google Fit: let Rivanta add your workouts?'),
      logoutGoogleFit: () => {
        receive(true);
        // The scale's permission goes with the account, so weigh-ins are dropped until it is
        // allowed anew.
        write({ googleFit: false, scale: false });
      },
      uploadActivity: (workouts: Record<string, unknown>[], from: string) => {
        // One link of the two is enough, and the batch is taken or left as a whole.
        const isTaken = receive(read().strava || read().googleFit);
        const arrived = workouts.map((workout) => ({ from, workout }));
        if (isTaken) write({ received: [...read().received, ...arrived] });
        return isTaken;
      },
      authorizeTarvelSyncWithGoogleFit: () =>
        ask('scale', 'Google Fit: let Rivanta add your weight and heart rate?'),
      submitMeasurement: ({ weight, heartRate, recordTimestamp }: TarvelMeasurement) => {
        // A weight or heart rate of zero is left out rather than stored: weight 70 with heart rate
        // 0 keeps just the weight and the time.
        const weighIn = {
          ...(!!weight && { weight }),
          ...(!!heartRate && { heartRate }),
          recordTimestamp,
        };
        // An earlier weigh-in with the same timestamp is dropped first, so sending one again
        // replaces it and puts it last.
        if (receive(read().scale)) write({ weighIns: [...weighInsBut(recordTimestamp), weighIn] });
      },
      deleteMeasurement: ({ recordTimestamp: time }: TarvelMeasurement) => {
        if (receive(read().scale)) write({ weighIns: weighInsBut(time) });
      },
      enableEvent: () => {},
    };
    return {
      ...(operations satisfies Record<keyof HealthProviderModule, unknown>),
      /** For whoever plays the platforms. */
      platforms: read,
      setReception: (reception: Reception) => write({ reception }),
    };
  },
};
