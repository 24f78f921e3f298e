import { seededRandom } from '../../service/seededRandom';
import { robin, type Scale } from './people';

/** Somebody who has a slot on a scale. */
export interface Resident {
  account: string;
  pseudonym?: string;
  userIndex: number;
  /** In kg: the scale knows them by it. */
  weight: number;
  master?: boolean;
}

/** A scale with the people who use it: the scale itself, the service and a scene's phone all begin from this. */
export interface Household {
  scale: Scale;
  firmware: number;
  residents: Resident[];
}

/** Sixteen hexadecimal digits that are the same for the same text. */
function keyFor(text: string): string {
  const random = seededRandom(
    [...text].reduce((sum, one) => (sum * 31 + one.charCodeAt(0)) | 0, 7),
  );
  return Array.from({ length: 16 }, () => Math.floor(random() * 16).toString(16)).join('');
}

export const secretKeyOf = (mac: string): string => keyFor(mac);
export const userKeyOf = (mac: string, account: string): string => keyFor(`${account} ${mac}`);

export const firmwareOf = (version: number) => ({ version, qvdVersion: `1.${version}.0` });

const resident = (userIndex: number, weight: number, pseudonym?: string): Resident => ({
  account: `resident-${pseudonym ?? userIndex}`,
  pseudonym,
  userIndex,
  weight,
});

export const robinOnScale: Resident = { ...resident(1, 78, 'ROBIN'), account: robin.id };

/** Robin's, with a gap among its slots and somebody without an alias. */
export const family: Household = {
  scale: robin.scales[0]!,
  firmware: 19,
  residents: [
    { ...robinOnScale, master: true },
    resident(2, 63.5, 'ANNA'),
    resident(3, 41, 'TIM'),
    resident(5, 92),
    resident(6, 55, 'ZOE'),
  ],
};

/** Has no slot left. */
export const club: Household = {
  scale: {
    serialNumber: '310922700808',
    macAddress: 'D0:5F:64:27:08:08',
    deviceName: 'Tarvel 0808',
    weightUnit: 'KG',
    city: 'Lausanne',
    latitude: 46.5197,
    longitude: 6.6323,
  },
  firmware: 18,
  residents: ['MAX', 'EVA', 'LUCA', 'NINA', 'OMAR', 'IDA', 'PAUL', 'SARA'].map((alias, at) => ({
    ...resident(at + 1, 50 + 7 * at, alias),
    master: at === 0,
  })),
};

/** Fresh from its box: the service has never heard of it. */
export const unboxed: Household = {
  scale: {
    ...club.scale,
    serialNumber: '310922704721',
    macAddress: 'D0:5F:64:27:47:21',
    deviceName: 'Tarvel 4721',
  },
  firmware: 19,
  residents: [],
};

/** The scales that there are, unless a scene says otherwise. */
export const households = [unboxed, family, club];
