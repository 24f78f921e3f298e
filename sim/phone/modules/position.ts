/*
 * Works out the phone's coordinates from a kept city and a distance north of it. A reading needs
 * the location permission first, then a listed city with location services on, and last a fix.
 */
import type { Coordinates } from '@/platform/phonePort';
import { cities } from '../../cities';
import { keptRecord } from '../jsonFile';
import type { Phone, PhoneModule } from '../Phone';

export interface Whereabouts {
  city: string;
  kmNorth: number;
  /** Without one a phone keeps looking, and doesn't answer. */
  hasFix: boolean;
}

const KM_A_DEGREE = 111.32;

function create(phone: Phone) {
  const start: Whereabouts = { city: 'Zurich', kmNorth: 0, hasFix: true };
  const kept = keptRecord(phone.disk, 'position.json', start);
  const isAllowed = () => phone.permissions.isGranted('location');
  return {
    isAllowed,
    // Not async on purpose of its callers' view: refusals are thrown at the call itself,
    // coordinates come back directly, and only a missing fix gives a promise, which never settles.
    read(): Coordinates | Promise<never> {
      if (!isAllowed()) throw new Error('Not authorized to use location services');
      const { city, kmNorth, hasFix } = kept.get();
      const place = cities.find(({ name }) => name === city);
      if (!place || !phone.permissions.locationServices)
        throw new Error('Current location is unavailable');
      if (!hasFix) return new Promise(() => {});
      // From latitude 47, going 11.132 km north adds 0.1 and gives 47.1. Going due north leaves
      // the longitude alone.
      const latitude = Number((place.latitude + kmNorth / KM_A_DEGREE).toFixed(6));
      return { latitude, longitude: place.longitude };
    },

    // For the panel, scenes and tests.
    whereabouts: kept.get,
    move(change: Partial<Whereabouts>): void {
      kept.set(change);
      phone.changed();
    },
  };
}

export const module: PhoneModule = { name: 'Position', create };

export const positionOf = (phone: Phone) => phone.module<ReturnType<typeof create>>('Position');
