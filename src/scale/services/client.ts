/*
 * Describes the scale service's endpoints as small typed functions. Each builds its path with the
 * tagged template, which encodes the values and gives none if one of them is unusable. The senders
 * then either make the request with the account's token or, without a path, answer 404 themselves.
 * Callers can therefore pass a MAC address or token that may be missing and need to check only the
 * answer's code. Nothing is stored here.
 */
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import type {
  ScaleBatteryInfo,
  ScaleDeviceInfo,
  ScaleFirmwareVersion,
  ScaleInvitation,
  ScaleRoleInfo,
  ScaleUnits,
  ScaleWeightUnit,
} from '@/app/store/types/tarvel';
import type {
  ScaleAnswer,
  ScaleDataResponse,
  ScaleExtraProfile,
  ScaleLocation,
  ScaleNotificationSwitches,
  ScalePairingRequest,
  ScaleScreenSettings,
  ScaleTrend,
  ScaleUser,
  ScaleWeighInRequest,
} from './records';

// The scale's service. A read answers 200 and a change 204, unless it is said otherwise.

/** A MAC address or a token, which the app may not have. */
type Name = string | undefined;
type Weight = ScaleUnits['weight'];

/** The path with each value as one segment of it; none when a value can't be that. Links bring some of the values. */
function path(texts: TemplateStringsArray, ...values: (Name | number | boolean)[]): Name {
  // Null and undefined become empty and are refused below, while 0 and false become "0" and
  // "false" and pass. User index 0 is therefore a valid value.
  const segments = values.map((value) => String(value ?? ''));
  // Refuses an empty value, "." and "..". Encoding leaves dots as they are, and a URL parser would
  // resolve such a segment and so reach another path.
  if (segments.some((segment) => /^\.{0,2}$/.test(segment))) return undefined;
  // A slash, question mark or hash inside a value is encoded and can't change the path. Colons are
  // put back, so a MAC address such as "AA:BB" keeps its usual form.
  const encoded = segments.map((segment) => encodeURIComponent(segment).replace(/%3A/g, ':'));
  // There is one text more than there are values, so the last text is followed by nothing. With
  // "me" and "AA:BB", the parts "", "/devices/" and "/battery" give
  // "/v2/tarvel/me/devices/AA:BB/battery".
  return texts.reduce((whole, text, at) => whole + text + (encoded[at] ?? ''), '/v2/tarvel/');
}

/**
 * Fixes the method first and gives a function that takes the path and options. The type of the
 * body is chosen at each call.
 */
const send =
  (method: 'get' | 'post' | 'put' | 'del') =>
  async <Body = unknown>(
    to: Name,
    { body, loading }: { body?: object; loading?: boolean } = {},
  ): Promise<ScaleAnswer<Body>> => {
    // Looks to the caller like an answer of the service, but no request was made.
    if (!to) return { code: 404, message: 'Not Found' };
    const options = { body, needToken: true, loading: loading ? AppActions.loading : null };
    // The cast only tells the compiler what to expect; the body isn't checked at run time.
    return (await request[method](to, options)) as ScaleAnswer<Body>;
  };

const [get, post, put, del] = [send('get'), send('post'), send('put'), send('del')];
/**
 * Lets calls write the option in short form. Functions with a parameter of the same name use that
 * one instead, and its default may be false.
 */
const loading = true;

// Scales, their users and invitations.

/** 200: the caller is the scale's master. */
export const pairTarvel = (id: string, body: ScalePairingRequest) =>
  post<ScaleDeviceInfo>(path`${id}/devices`, { body });

/** 200; 404 for a scale that nobody has set up. */
export const joinTarvel = (id: string, body: { macAddress: string }) =>
  post<ScaleDeviceInfo>(path`${id}/devices/joining`, { body });

export const getPairedTarvels = (id: string) =>
  get<{ devices: ScaleDeviceInfo[] }>(path`${id}/devices`);

export const tarvelGetLastConfiguredDevice = (id: string) =>
  get<ScaleDeviceInfo>(path`${id}/devices/current`);

/** 204 when the caller is none of the scale's users. */
export const retrieveUserKey = (id: string, mac: Name) =>
  get<ScaleRoleInfo>(path`${id}/devices/${mac}/users/me`);

/**
 * Concerns the caller's own entry, "me"; the calls for other users name an index in the path.
 */
export const updateUserIndex = (id: string, mac: Name, userIndex: number) =>
  put(path`${id}/devices/${mac}/users/me/userIndex`, { body: { userIndex } });

export const getToDeletedUserList = (id: string, mac: Name) =>
  get<{ users: unknown[] }>(path`${id}/devices/${mac}/users/to-delete`);

export const tarvelGetUsers = (id: string, mac: Name) =>
  get<{ users: ScaleUser[] }>(path`${id}/devices/${mac}/users`);

export const tarvelGetMasterRole = (id: string, mac: Name) =>
  get<{ master: boolean }>(path`${id}/devices/${mac}/master`);

/**
 * An index that isn't known gives the 404 without a request, so nobody is deleted by mistake of a
 * missing number.
 */
export const deleteUser = (id: string, mac: Name, userIndex: number | undefined) =>
  del(path`${id}/devices/${mac}/users/${userIndex}`, { loading });

/**
 * The path says everything, so the change has no body.
 */
export const assignNewMaster = (id: string, mac: Name, userIndex: number) =>
  put(path`${id}/devices/${mac}/users/${userIndex}/master`, { loading });

/**
 * The word "reset" stands where a single deletion has the user's index.
 */
export const resetRegisterUsers = (id: string, mac: Name) =>
  del(path`${id}/devices/${mac}/users/reset`);

/** 200. */
export const generateInvitationToken = (id: string, macAddress: Name) =>
  post<ScaleInvitation>(path`${id}/invitations`, { body: { macAddress } });

/**
 * A missing token ends in the local 404 as well.
 */
export const acceptInvitationToken = (id: string, token: Name) =>
  put(path`${id}/invitations/${token}`);

// The person.

type Part<Field extends keyof ScaleExtraProfile> = Pick<ScaleExtraProfile, Field>;

/**
 * Any field may be missing from the answer, so callers need their own defaults.
 */
export const getTarvelExtraProfile = (id: string) =>
  get<Partial<ScaleExtraProfile>>(path`${id}/profile`);

/**
 * Takes the whole profile, while the calls below change one part each under a path of its own.
 */
export const updateTarvelExtraProfile = (id: string, body: ScaleExtraProfile, loading = false) =>
  put(path`${id}/profile`, { body, loading });

export const updateTarvelPseudonym = (id: string, body: Part<'pseudonym'>, loading = false) =>
  put(path`${id}/profile/pseudonym`, { body, loading });

/**
 * The weight travels with its unit, as nothing here converts it.
 */
export const updateTarvelGoalWeight = (id: string, body: Part<'goalWeight' | 'goalWeightUnit'>) =>
  put(path`${id}/profile/goalWeight`, { body });

export const updateTarvelGoalWeightType = (id: string, body: Part<'goalWeightType'>) =>
  put(path`${id}/profile/goalWeightType`, { body });

export const getNotificationSettings = (id: string) =>
  get<ScaleNotificationSwitches>(path`${id}/notifications`);

/**
 * Accepts some of the switches without the others.
 */
export const saveNotificationSettings = (id: string, body: Partial<ScaleNotificationSwitches>) =>
  put(path`${id}/notifications`, { body });

// Weigh-ins. The service wants the slash before two of the queries.

/** One day with its newest weigh-in first, or no day. */
export const getLastMeasurement = (id: string, weight: Weight = 'kg', percent = false) =>
  get<ScaleDataResponse>(path`${id}/data/last/?weight=${weight}&percent=${percent}`);

/** The date is a day of the week, "YYYY-MM" or "YYYY". */
export const getMeasurementsByTime = (
  id: string,
  period: 'of-week' | 'of-month' | 'of-year',
  date: string,
  weight: Weight = 'kg',
  percent = false,
  loading = true,
) =>
  get<ScaleDataResponse>(path`${id}/data/${period}/${date}?weight=${weight}&percent=${percent}`, {
    loading,
  });

/**
 * The default year is worked out at each call, by the device's local time. A unit or percent left
 * out reaches the next function as undefined and so gets the defaults there, "kg" and false.
 */
export const getMeasurementForAYear = (
  id: string,
  year: string | number = new Date().getFullYear(),
  weight?: Weight,
  percent?: boolean,
) => getMeasurementsByTime(id, 'of-year', String(year), weight, percent);

/**
 * The count of days and the last day are both path segments, so an empty day means no request is
 * made.
 */
export const getLastNDayMeasurement = (
  id: string,
  days: number,
  upToDay: string,
  weight: Weight = 'kg',
  percent = false,
  loading = true,
) =>
  get<ScaleDataResponse>(
    path`${id}/data/${days}/days/up-to/${upToDay}/?weight=${weight}&percent=${percent}`,
    { loading },
  );

/**
 * The query's value passes through the path's check too: an empty unit would stop the request.
 */
export const getTrends = (id: string, day: string, weight: Weight = 'kg') =>
  get<{ data: ScaleTrend[] }>(path`${id}/trends/of-day/${day}?weight=${weight}`);

/**
 * Passes no loading action, unlike the deletion below.
 */
export const tarvelAddWeightMeasurement = (id: string, body: ScaleWeighInRequest) =>
  post(path`${id}/data`, { body });

export const deleteMeasurement = (id: string, weighIn: string) =>
  del(path`${id}/data/${weighIn}`, { loading });

/** The last so many weigh-ins of the scale that belong to nobody. */
export const getLastUnknownMeasurements = (
  id: string,
  mac: Name,
  count: number,
  upToDay: string,
  weight: Weight = 'kg',
) =>
  get<ScaleDataResponse>(
    path`${id}/devices/${mac}/data/${count}/measurements/up-to/${upToDay}?weight=${weight}`,
  );

/**
 * Shares its path with the deletion below; the method alone tells the two apart. Both need the
 * scale's MAC address as well as the weigh-in.
 */
export const takeAnUnknownMeasurement = (id: string, mac: Name, weighIn: string) =>
  put(path`${id}/devices/${mac}/data/${weighIn}`);

/**
 * Goes through the scale's path, whereas a weigh-in of the person's own is deleted under the
 * account's data.
 */
export const deleteAnUnknownMeasurement = (id: string, mac: Name, weighIn: string) =>
  del(path`${id}/devices/${mac}/data/${weighIn}`);

// One scale's settings and state. A read of them answers 204 while the service knows nothing.

export const changeScaleWeightUnit = (
  id: string,
  mac: Name,
  body: { weightUnit: ScaleWeightUnit },
) => put(path`${id}/devices/${mac}/weightUnit`, { body, loading });

export const updateDeviceName = (id: string, mac: Name, body: { deviceName: string }) =>
  put(path`${id}/devices/${mac}/deviceName`, { body, loading });

export const updateGpsLocation = (id: string, mac: Name, body: ScaleLocation) =>
  put(path`${id}/devices/${mac}/location`, { body, loading });

/**
 * Runs without the loading action, unlike the changes of name and location.
 */
export const updateSerialNumber = (id: string, mac: Name, body: { serialNumber: string }) =>
  put(path`${id}/devices/${mac}/serialNumber`, { body });

export const getScaleSettings = (id: string, mac: Name) =>
  get<ScaleScreenSettings>(path`${id}/devices/${mac}/settings`, { loading });

/**
 * Takes the complete screen settings; the sound has its own path below them.
 */
export const saveScaleSettings = (id: string, mac: Name, body: ScaleScreenSettings) =>
  put(path`${id}/devices/${mac}/settings`, { body, loading });

export const getDeviceSoundSettings = (id: string, mac: Name) =>
  get<{ sound: boolean }>(path`${id}/devices/${mac}/settings/sound`, { loading });

/**
 * The bare boolean is wrapped here, so callers don't build the body. False is sent like any other
 * value.
 */
export const saveDeviceSoundSettings = (id: string, mac: Name, sound: boolean) =>
  put(path`${id}/devices/${mac}/settings/sound`, { body: { sound } });

export const getScaleBatteryLevel = (id: string, mac: Name) =>
  get<ScaleBatteryInfo>(path`${id}/devices/${mac}/battery`);

/**
 * Passes the loading action unless the caller turns it off, for instance to ask in the background.
 */
export const getTarvelFirmwareVersion = (id: string, mac: Name, loading = true) =>
  get<ScaleFirmwareVersion>(path`${id}/devices/${mac}/version`, { loading });

/**
 * Differs from the call above by the final segment "last", and always passes the loading action.
 */
export const getLatestTarvelFirmware = (id: string, mac: Name) =>
  get<ScaleFirmwareVersion>(path`${id}/devices/${mac}/version/last`, { loading });

/** Where scales fetch their firmware. */
export const getOtaUrl = () => get<{ otaUrl: string }>(path`firmwares/settings`);
