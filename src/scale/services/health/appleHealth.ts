import dayjs from 'dayjs';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { HealthKitType } from '@/app/config/healthKit';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { TarvelDataRecordsORM as Records } from '@/app/db/accessors/TarvelDataRecordsORM';
import { credentials } from '@/app/store/credentials';
import type { ScaleMeasurementRecord, ScaleMonthStatistics } from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { hasNativeModule } from '@/platform/native';
import { accountId } from '@/sync/accountId';
import { AppleHealthKit } from '@/sync/healthPlatforms/AppleHealthKit';
import type { HealthPermissions } from '@/sync/healthPlatforms/HealthKitModule';
import { getLastNDayMeasurement } from '../client';
import { weighInsOf } from '../records';
import { weighInIn } from './weighInIn';

const CHOICES = 'APPLE_HEALTH_PERMISSION_STATES';
const IN_USE = 'appleHealth';
const DAYS = 60;

/** Apple Health's status of a kind that the app may write. */
export const ALLOWED = 2;
/** Allowed and chosen. */
export const EXPORTABLE = ALLOWED + 1;

const kinds = [
  { id: 'HKQuantityTypeIdentifierBodyMass', type: HealthKitType.Weight, of: 'weight', per: 1 },
  { id: 'HKQuantityTypeIdentifierBodyMassIndex', type: HealthKitType.BMI, of: 'bmi', per: 1 },
  {
    id: 'HKQuantityTypeIdentifierBodyFatPercentage',
    type: HealthKitType.BodyFatPercentage,
    of: 'fat',
    per: 100,
  },
  { id: 'HKQuantityTypeIdentifierHeartRate', type: HealthKitType.HeartRate, of: 'hr', per: 1 },
] as const;

type Kind = (typeof kinds)[number];
export type AppleHealthKind = Kind['id'];
/** 1 for a kind that is chosen, else 0. */
export type AppleHealthChoices = Record<AppleHealthKind, number>;
export type AppleHealthTicks = Partial<Record<AppleHealthKind, boolean>>;

const byKind = (valueOf: (id: AppleHealthKind) => number) =>
  Object.fromEntries(kinds.map(({ id }) => [id, valueOf(id)])) as AppleHealthChoices;

const choicesRow = (appId: string) => GlobalStatusCacheORM.GSCFindMore(appId, [CHOICES]).first;

const writeChoices = (appId: string, choices: AppleHealthChoices) =>
  GlobalStatusCacheORM.GSCUpdate({ appId, key: CHOICES, valueStr: JSON.stringify(choices) });

const everyKind = () => byKind(() => 1);

/**
 * None for an account that has to be asked first: Apple Health is that of the phone's owner, and another account may have
 * been exporting to it. The first one has every kind chosen until it chooses otherwise.
 */
function settledChoices(owner: string): AppleHealthChoices | undefined {
  const noted = credentials.get(IN_USE);
  const [lastOwner, lastChoices] = noted.split(' ');
  const accounts = GlobalStatusCacheORM.GSCFindMore(null, [CHOICES]).rows;
  const isOthers = lastOwner ? lastOwner !== owner : accounts.some(({ appId }) => appId !== owner);
  const stored = choicesRow(owner)?.valueStr;
  if (!stored && isOthers) return undefined;
  const text = stored || lastChoices || JSON.stringify(everyKind());
  const choices = JSON.parse(text) as AppleHealthChoices;
  if (!stored) writeChoices(owner, choices);
  // Outlives the account, the app and a damaged database, as what is exported does.
  const note = `${owner} ${text}`;
  if (noted !== note) credentials.set(IN_USE, note);
  return choices;
}

/** Hands over the samples of each kind side by side. It fails when one kind does, but only once all have answered. */
async function hand(
  operation: 'saveQuantitySamples' | 'removeData',
  which: readonly Kind[],
  weighIns: ScaleMeasurementRecord[],
): Promise<void> {
  const answers = which.map(async ({ type, of, per }) => {
    const samples = weighIns.flatMap(({ [of]: value, datetime }) =>
      value ? [{ value: value / per, startDate: datetime, endDate: datetime }] : [],
    );
    if (samples.length > 0) await AppleHealthKit[operation](type, samples);
  });
  await Promise.allSettled(answers);
  await Promise.all(answers);
}

const weighInOf = ({ data }: { data: string }) => JSON.parse(data) as ScaleMeasurementRecord;

/** Apple Health finds them by their times: what else is of that minute goes too, until the next export writes it. */
async function remove(weighIns: ScaleMeasurementRecord[]): Promise<void> {
  const statuses = await AppleHealthKit.getAppleHealthPermissionStatus();
  const allowed = kinds.filter(({ id }) => statuses[id] === ALLOWED);
  // They stay noted: once Apple Health is allowed again, the next export removes them.
  if (allowed.length === 0) return;
  await hand('removeData', allowed, weighIns);
  const times = new Set(weighIns.map(({ datetime }) => datetime));
  const { rows } = Records.TarvelDROFind();
  Records.TarvelDRODelete(rows.filter((row) => times.has(weighInOf(row).datetime)));
}

let lastTurn: Promise<unknown> = Promise.resolve();

/** Exports and removals run one after the other, however the one before has ended. */
function inTurn<Answer>(work: () => Promise<Answer>): Promise<Answer> {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(noop);
  return turn;
}

const unsentOf = (owner: string) =>
  Records.TarvelDROGetUnSyncRecoreds().rows.filter(({ appId }) => appId === owner);

/** What was exported and isn't among the weigh-ins of the last days any more: it was deleted, here or elsewhere. */
function deletedSince(owner: string, weighIns: readonly ScaleMeasurementRecord[]) {
  const kept = new Set(weighIns.map(({ id }) => id));
  const first = dayjs().subtract(DAYS - 1, 'day');
  const tomorrow = dayjs().add(1, 'day').format(DATE_FORMAT_DAY);
  return Records.TarvelDROFind().rows.filter(
    ({ appId, dataId, dataDate, data }) =>
      appId === owner &&
      !kept.has(dataId) &&
      first.isBefore(dataDate, 'day') &&
      // After a flight to the west, this morning's may be of tomorrow, of which nothing was read.
      weighInOf({ data }).datetime < tomorrow,
  );
}

async function exportWeighIns(): Promise<string> {
  const owner = accountId();
  const states = await APPLE_HEALTH_TOOL.getCombinePermissions();
  const exportable = kinds.filter(({ id }) => states[id] === EXPORTABLE);
  if (exportable.length === 0 || !settledChoices(owner)) return i18n.t('successful');

  const today = dayjs().format(DATE_FORMAT_DAY);
  const read = weighInsOf(await getLastNDayMeasurement(owner, DAYS, today, 'kg', true, false));
  if (!read) return i18n.t('outLineAlert');
  if (accountId() !== owner) throw new Error('Somebody else is signed in');

  const weighIns = read.data.flatMap((day) => day.measurements);
  await remove(deletedSince(owner, weighIns).map(weighInOf)).catch(noop);
  Records.TarvelDROUpdateValues(owner, weighIns);
  const unsent = unsentOf(owner);
  const sent = Records.TarvelDROFind().rows.filter(({ mark }) => mark === '1');
  const moments = new Set(sent.map((row) => weighInOf(row).datetime));
  const perhapsThere = unsent.map(weighInOf).filter(({ datetime }) => !moments.has(datetime));
  // A run that failed may have written some of its kinds, and an app that was installed before all of them.
  await hand('removeData', exportable, perhapsThere).catch(noop);
  await hand('saveQuantitySamples', exportable, unsent.map(weighInOf));
  Records.TarvelDROUpdateSyncStateToTrue(unsent.map(({ id }) => id));
  return i18n.t('successful');
}

/** Copies the weigh-ins of the last 60 days to Apple Health, each once. */
export const APPLE_HEALTH_TOOL = {
  /** Those that the page shows. */
  getInitLocalPermissionRecords: async (): Promise<AppleHealthChoices> =>
    settledChoices(accountId()) ?? everyKind(),

  /** A kind without a tick stays as it was chosen before. */
  async choose(ticks: AppleHealthTicks): Promise<void> {
    const owner = accountId();
    const before = await APPLE_HEALTH_TOOL.getInitLocalPermissionRecords();
    writeChoices(
      owner,
      byKind((id) => Number(ticks[id] ?? before[id])),
    );
  },

  /** The phone may ask its owner first. */
  async appleHealthPermission(): Promise<HealthPermissions> {
    await AppleHealthKit.requestAuthorization();
    return AppleHealthKit.getAppleHealthPermissionStatus();
  },

  /** Each kind's status plus its choice. */
  async getCombinePermissions(): Promise<Record<AppleHealthKind, number>> {
    const statuses = await APPLE_HEALTH_TOOL.appleHealthPermission();
    const choices = await APPLE_HEALTH_TOOL.getInitLocalPermissionRecords();
    return byKind((id) => (statuses[id] ?? 0) + choices[id]);
  },

  /** Has the choice offered, once, unless the account's choices have been read before. */
  async firstUseAppleHealth(offer: () => void): Promise<void> {
    // Without the module nothing can be chosen.
    if (hostOS() !== 'ios' || !hasNativeModule('HealthKitModule')) return;
    const appId = accountId();
    if (choicesRow(appId)) return;
    GlobalStatusCacheORM.GSCUpdate({ appId, key: CHOICES });
    offer();
  },

  /** Answers how it went, ready to be shown. It fails when a write does, and the next run makes up for that. */
  gotoSync: (): Promise<string> => inTurn(exportWeighIns),

  /** Removes the samples of a weigh-in of the first month, and keeps later runs from writing it. */
  removeData: (months: ScaleMonthStatistics[], id: string): Promise<void> =>
    inTurn(async () => {
      const weighIn = weighInIn(months, id);
      if (!id || !weighIn) return;
      Records.TarvelDROUpdateSyncStateToTrue(Records.TarvelDROFind(id).rows.map((row) => row.id));
      await remove([weighIn]);
    }),
};
