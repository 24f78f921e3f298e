import {
  ScaleEvent as Event,
  ScaleMeasureStatus,
  ScaleStatusEvent as Status,
} from '@/app/config/scaleLink';
import type { ScaleConfigModule } from '@/scale/services/link/contract';
import { letsScaleIn } from './networks';
import { factoryState, type ScaleUserMemory } from './Scale';
import type { Handed, ScaleLink } from './ScaleLink';
import type { Visit } from './Visit';

const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8];
const JOINING_MS = 1500;

const measuring = [
  Status.STATE_START_MEASURE,
  Status.STATE_REAL_TIME,
  Status.STATE_BODYFAT,
  Status.STATE_HEART_RATE,
  Status.STATE_MEASURE_COMPLETED,
];

/** The user in the slot, when both keys are theirs. */
const userWith = ({ scale }: Visit, slot: number, userKey: string, secretKey: string) =>
  scale.memory.users.find(
    (user) =>
      user.userIndex === slot && user.userKey === userKey && scale.memory.secretKey === secretKey,
  );

/** Tries the network. One that doesn't let the scale in ends the visit. */
async function join(visit: Visit, { wifi, serverUrl, otaUrl }: Handed) {
  await visit.tell(Status.STATE_WIFI_BLE_START_NETWORK);
  if (visit.mishap === 'loses its network') {
    await visit.tell(Status.STATE_WIFI_BLE_NETWORK_FAIL, JOINING_MS);
    return 'lost';
  }
  if (!wifi || !serverUrl || !otaUrl || !letsScaleIn(wifi.ssid, wifi.password)) {
    await visit.tell(Event.EVENT_WIFI_BLE_NERWORK_FAIL, JOINING_MS);
    await visit.hangUp();
    return 'refused';
  }
  visit.scale.change({ ssid: wifi.ssid, serverUrl, otaUrl });
  await visit.scale.report();
  return 'joined';
}

/** Whoever steps on from now on is the one who is being registered, however early they come. */
function awaitWeight(visit: Visit) {
  let done = () => {};
  const weighed = new Promise<void>((resolve) => (done = resolve));
  const stepped = new Promise<number>((resolve) => {
    visit.measure = (weight) => {
      resolve(weight);
      return weighed;
    };
  });
  return async (user: ScaleUserMemory) => {
    const weight = await stepped;
    for (const status of measuring) await visit.tell(status);
    void visit.scale.weigh(weight, user).then(done);
    await visit.hangUp();
  };
}

/** What the app can have a scale do. The scale checks all that it is given. */
export const configuration = (link: ScaleLink): ScaleConfigModule => ({
  connectAndRegisterNewUserWithDeleteAction(device, _, userKey, secretKey, isAdmin, ...more) {
    const [, , isMetric, toDelete] = more;
    link.open(device, async (visit) => {
      const { scale } = visit;
      const { person } = link.handed;
      if (!userKey || !secretKey || (scale.memory.secretKey || secretKey) !== secretKey)
        return visit.fail(Event.EVENT_VISIT_USER_FAIL);
      if (toDelete.length > 0) {
        const users = scale.memory.users.filter(({ userIndex }) => !toDelete.includes(userIndex));
        scale.change({ users });
        await visit.tell(Event.EVENT_DELETE_USER_SUCCESS);
      }
      const { users } = scale.memory;
      const userIndex =
        users.find((user) => user.userKey === userKey)?.userIndex ??
        SLOTS.find((slot) => users.every((user) => user.userIndex !== slot));
      if (!userIndex || !person || visit.mishap === 'refuses')
        return visit.fail(Event.EVENT_RIGST_USER_FAIL);

      const { accountId: _id, ...body } = person;
      const user = { ...body, userIndex, userKey };
      scale.remember(user);
      scale.change({ secretKey, isMetric });
      await visit.tell(Event.EVENT_RIGST_USER_SUCCESS);
      await visit.hand(ScaleMeasureStatus.WSPRegisterUserComplete, userIndex);
      await visit.hand(ScaleMeasureStatus.SerialNumberReceived, scale.household.scale.serialNumber);
      if (isAdmin || visit.mishap === 'loses its network') {
        const outcome = await join(visit, link.handed);
        if (outcome === 'refused') return;
        if (outcome === 'joined')
          await visit.tell(Status.STATE_WIFI_BLE_NETWORK_SUCCESS, JOINING_MS);
      }
      await weigh(user);
    });
    const weigh = awaitWeight(link.visit!);
  },

  updateWiFiConfig: (device, slot, userKey, secretKey, ssid, password, isMetric) =>
    link.open(device, async (visit) => {
      if (!userWith(visit, slot, userKey, secretKey) || visit.mishap === 'refuses')
        return visit.fail(Event.EVENT_VISIT_USER_FAIL);
      const { serverUrl, otaUrl } = visit.scale.memory;
      const told = { serverUrl, otaUrl, ...link.handed, wifi: { ssid, password } };
      if ((await join(visit, told)) !== 'joined') return;
      visit.scale.change({ isMetric });
      await visit.tell(Event.EVENT_WIFI_BLE_NERWORK_SUCCESS, JOINING_MS);
      await visit.hangUp();
    }),

  reset: (device) =>
    link.open(device, async (visit) => {
      if (visit.mishap === 'refuses') return visit.fail(Event.EVENT_DELETE_USER_FAIL);
      visit.scale.change(factoryState);
      await visit.tell(Event.EVENT_DELETE_USER_SUCCESS);
      await visit.hangUp();
    }),

  updateUserWeight: (device, slot, userKey, secretKey, isMetric) =>
    link.open(device, (visit) =>
      update(visit, userWith(visit, slot, userKey, secretKey), (user) => {
        const { accountId: _, ...body } = link.handed.person ?? {};
        visit.scale.remember({ ...user, ...body });
        visit.scale.change({ isMetric });
      }),
    ),

  updateScreenFeatures: (screens, device, ...keys) =>
    link.open(device, (visit) =>
      update(visit, userWith(visit, ...keys), () => visit.scale.change({ screens })),
    ),

  updateExistingUser() {},
});

async function update(
  visit: Visit,
  user: ScaleUserMemory | undefined,
  change: (user: ScaleUserMemory) => void,
): Promise<void> {
  if (!user) return visit.fail(Event.EVENT_VISIT_USER_FAIL);
  if (visit.mishap === 'refuses') return visit.fail(Event.EVENT_SYNC_USER_INFO_FAIL);
  if (visit.mishap === 'loses its network') return visit.fail(Status.STATE_WIFI_BLE_NETWORK_FAIL);
  change(user);
  await visit.tell(Event.EVENT_SYNC_USER_INFO_SUCCESS);
  await visit.hangUp();
}
