/*
 * Builds scenes in which Robin is signed in with one or more scales. The last household supplies
 * the current scale, and Robin's entry among its residents supplies the role in the app's stored
 * state. The phone half furnishes the simulated scales and signs in; the service half settles the
 * same households, so both sides start from one description.
 */
import { IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { IMPERIAL } from '@/app/config/measurement';
import type { TarvelState } from '@/app/store/types/tarvel';
import { scaleKinds } from '../../phone/modules/healthKit';
import { leaveDatabase } from '../../phone/sqlite';
import { area as scales } from '../../service/areas/scale';
import { robinsScaleProfile } from '../../service/areas/scaleProfile';
import { unknownWeighIns } from '../../service/scales/pastWeighIns';
import type { Scene } from '../Scene';
import { family, firmwareOf, secretKeyOf, userKeyOf, type Household } from './households';
import { robin, type Person } from './people';
import { signIn } from './signIn';

interface Situation extends Pick<Scene, 'name' | 'title' | 'service'> {
  /** Robin's scales in place of the usual ones of the same address; the last is current. */
  households?: Household[];
  inPounds?: boolean;
}

/**
 * Copies Robin and the profile, so the metric original stays as it is for other scenes. The weight
 * is the same in both: 78 kg is about 172 lb.
 */
const robinInPounds: Person = {
  ...robin,
  profile: { ...robin.profile, height: 72, heightUnit: 'IN', weight: 172, weightUnit: 'LB' },
};

/** Robin has been offered the export to Apple Health before, and took all of it. */
const healthChoices = {
  id: 'health choices',
  appId: robin.id,
  createTime: 0,
  deviceType: '',
  key: 'APPLE_HEALTH_PERMISSION_STATES',
  date: 0,
  dateMS: 0,
  valueStr: JSON.stringify(
    Object.fromEntries(
      Object.keys(scaleKinds).map((kind) => [`HKQuantityTypeIdentifier${kind}`, 1]),
    ),
  ),
  valueInt: 0,
};

/** Robin signed in with scales. The phone, the scales and the service agree on who uses them, and on their keys. */
export function scaleScene({ households = [family], inPounds, ...scene }: Situation): Scene {
  const person = inPounds ? robinInPounds : robin;
  // The list must not be empty, and Robin must be a resident of its last household, since the role
  // below is read from that entry. `unboxed`, which has no residents, can therefore only stand
  // before another.
  const { scale, firmware, residents } = households.at(-1)!;
  const me = residents.find(({ account }) => account === robin.id)!;
  const tarvel: Partial<TarvelState> = {
    deviceInfo: {
      ...scale,
      firmwareInformation: firmwareOf(firmware),
      batteryInfo: { status: 'FULL' },
    },
    userInfo: {
      isAdmin: me.master === true,
      isInvitedUser: false,
      scaleRoleInfo: { userIndex: me.userIndex, pseudonym: me.pseudonym },
    },
    extraProfile: robinsScaleProfile,
    tutorial: { show: 3, lastShownTime: 0 },
    googleFitStatus: { weight: 1, heartRate: 1, isFirstUse: false },
  };
  // The keys are computed from the scale's address and the account alone, so the same pair gives
  // the same keys wherever they are worked out.
  const keys = {
    userKey: userKeyOf(scale.macAddress, robin.id),
    roleSecretKey: secretKeyOf(scale.macAddress),
  };

  return {
    ...scene,
    phone(phone) {
      // A household whose scale the phone doesn't have is passed over without an error.
      for (const one of households) phone.scales.find(one.scale.macAddress)?.furnish(one);
      phone.scales.pickUp(scale.macAddress);
      phone.disk.secrets.set('scaleKeys', JSON.stringify(keys));
      leaveDatabase(phone.disk, 'GlobalStatusCache', [healthChoices]);
      signIn(phone, person, {
        category: IOT_DEVICES,
        local: { deviceCategory: IOT_DEVICES, ...(inPounds && { unit: IMPERIAL }) },
        iot: { product: TARVEL, tarvel: tarvel as TarvelState },
      });
    },
    service(service) {
      const site = service.production;
      // Both versions of Robin have the same id, so the one in pounds takes the place of the usual
      // one at the service.
      site.people.set(person.id, person);
      for (const household of households) {
        const known = site.of(scales).settle(household);
        // Only the current scale gets the unknown weigh-ins; the other households are just
        // settled.
        if (household.scale.macAddress === scale.macAddress)
          known.unknown = unknownWeighIns(site.now());
      }
      // This method replaces the situation's own `service` from the spread above, so it has to
      // call it. Coming last, that one can change what was settled here.
      scene.service?.(service);
    },
  };
}
