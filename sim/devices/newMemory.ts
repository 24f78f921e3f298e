/*
 * Builds the memory that a device starts with, from its type, its unit and the time now. Lists
 * that depend on the time, such as tomorrow's meeting, are made anew on each call, while the lists
 * of days and the notifications are shared between memories. An owner makes the box count as
 * opened and sets the time zone to the local one in seconds: getTimezoneOffset is -120 at UTC+2,
 * which gives 7200. livedMemory starts from this result and replaces only what was counted.
 */
import { WatchDateFormat } from '@/app/config/dateOrders';
import { NotifySource } from '@/app/config/notifications';
import { RemindMode, RemindType, WeekRepeatMode } from '@/app/config/reminders';
import { PowerOffMode } from '@/app/config/watchAnswers';
import { CustomWatchButtonsType as buttons } from '@/app/config/watchButtons';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import { nothingCounted } from './Counted';
import type { Memory } from './Memory';
import { models } from './models';
import type { Unit } from './Unit';

/**
 * Taken out of the enum once, so that the lists of days below stay readable.
 */
const { MONDAY, TUESDAY, WEDNESDAY, THURSDAY, FRIDAY, SATURDAY, SUNDAY } = WeekRepeatMode;
/**
 * Reminders and inactivity settings of every memory point to this same array, so replace it in a
 * memory and never edit it in place.
 */
const workDays = [MONDAY, TUESDAY, WEDNESDAY, THURSDAY, FRIDAY];
/**
 * Builds on workDays, and is shared between memories in the same way.
 */
const everyDay = [...workDays, SATURDAY, SUNDAY];

const { CLOCK, MEDICINE, DRINK, SPORT, MEETING } = RemindType;

/**
 * The first reminders for watches with the Remind feature. Times are minutes after midnight, so 6
 * * 60 + 45 = 405 is 6:45. Each id is the position in the list, from 0 to 4.
 */
function reminders(type: Unit['type'], now: number): RemindData[] {
  // A watch that only vibrates must not start with a mode that it cannot offer.
  const remindMode = models[type].alertsOnlyByVibration
    ? RemindMode.VIBRATION
    : RemindMode.RING_VIBRATION;
  const createTime = new Date(now).toISOString();
  // A Date of its own, as setHours changes it in place.
  const meeting = new Date(now);
  // Hour 38 rolls over into the next day, which gives 14:00 tomorrow in local time, also at the
  // end of a month. It has to agree with the 14 * 60 of the meeting below.
  meeting.setHours(24 + 14, 0, 0, 0);
  // Drops the milliseconds, so that "T14:00:00.000Z" ends as "T14:00:00Z". The text is in UTC, so
  // its hour can differ from 14.
  const date = meeting.toISOString().replace('.000', '');
  // Each entry is spread last below, so the meeting's date wins over the null that the others
  // keep.
  return [
    { remindType: CLOCK, time: 6 * 60 + 45, weekRepeatMode: workDays },
    { remindType: MEDICINE, time: 8 * 60, weekRepeatMode: everyDay },
    { remindType: DRINK, time: 15 * 60 + 30, weekRepeatMode: workDays },
    { remindType: SPORT, time: 18 * 60, weekRepeatMode: [TUESDAY, THURSDAY, SATURDAY] },
    { remindType: MEETING, time: 14 * 60, weekRepeatMode: [], date },
  ].map((reminder, id) => ({
    id,
    isEnable: true,
    remindMode,
    date: null,
    createTime,
    ...reminder,
  }));
}

/**
 * The same for watches with RemindOne, which hold a begin, an end and an interval. There is one of
 * each kind here, within the limits of roomFor.
 */
function remindersOne(now: number): RemindOneData[] {
  const createTime = new Date(now).toISOString();
  const tomorrow = new Date(now + 86_400_000);
  // Packs the local date into one number: 8 March 2025 is 20250000 + 300 + 8 = 20250308. getMonth
  // counts from 0, hence the + 1.
  const day =
    tomorrow.getFullYear() * 10_000 + (tomorrow.getMonth() + 1) * 100 + tomorrow.getDate();
  // -1 marks a value that a reminder does not use. Each entry spreads this first and then
  // overrides what it needs.
  const unset = { day: -1, endTime: -1, interval: -1, weekReatDays: [] as number[] };
  // The intervals 2 and 4 are among those that remindOne.ts offers for DRINK and MEDICINE.
  return [
    { ...unset, remindType: CLOCK, beginTime: 6 * 60 + 45, weekReatDays: workDays },
    { ...unset, remindType: DRINK, beginTime: 9 * 60, endTime: 18 * 60, interval: 2 },
    { ...unset, remindType: MEDICINE, beginTime: 8 * 60, endTime: 20 * 60, interval: 4 },
    { ...unset, remindType: MEETING, beginTime: 14 * 60, day },
  ].map((reminder, id) => ({
    id,
    isEnable: true,
    time: reminder.beginTime,
    date: null,
    createTime,
    ...reminder,
  }));
}

/**
 * VIBRATION is a mode that every model supports. All new memories share this array, so a change
 * has to build a new one, as setNotifySetting does.
 */
const notifications = [
  NotifySource.PHONE_CALL,
  NotifySource.MISSING_CALL,
  NotifySource.SMS,
  NotifySource.SOCIAL,
  NotifySource.CALENDAR,
  NotifySource.ANTI_LOST,
  NotifySource.TARGET,
  NotifySource.EMAIL,
].map((source) => ({ source, isEnable: true, mode: RemindMode.VIBRATION }));

/** What the device remembers when it leaves the factory, or after a reset. */
export const newMemory = ({ type, name, side, owner }: Unit, now: number): Memory => ({
  firmware: models[type].firmware,
  battery: side ? 3900 : 82,
  boxOpened: owner !== undefined,
  clockAhead: 0,
  timeZone: owner ? -60 * new Date(now).getTimezoneOffset() : 0,
  counted: nothingCounted(owner ?? name, now),

  goals: { step: 10_000, calorie: 400, distance: 6000, duration: 3600, sleep: 28_800 },
  unit: true,
  personalInfo: { isMale: true, age: 30, height: 170, weight: 65 },
  account: null,
  secondTimeZone: { city: 'New York', timeZone: -18_000 },
  timeFormat: { format: WatchDateFormat.DDMMYY, is12Hours: false },
  language: 'en',
  calendar: [],
  weather: { days: [], city: '' },

  reminders: reminders(type, now),
  remindersOne: remindersOne(now),
  notifications,
  antiLost: false,

  heartRateTimer: { isEnable: true, interval: 600 },
  heartRateAlert: { isEnable: false, minRate: 50, maxRate: 170 },
  temperatureTimer: { isEnable: false, interval: 60 },
  temperatureAlert: { isEnable: false, alertRate: 38 },

  wristFlick: true,
  screenTimeOut: { level: 3, duration: 10 },
  largeText: false,
  leftHand: true,
  powerOffMode: PowerOffMode.HANDS_RUNNING,
  nightMode: { mode: 1, hasDial: true },
  soundMode: { isRingEnable: true, isVibrationEnable: true },
  restingCalories: true,
  inactivity: {
    isEnable: false,
    duration: models[type].repeatsByWeekDay ? 1800 : 3600,
    startMin: 9 * 60,
    endMin: 18 * 60,
    mode: workDays,
  },
  sleepTime: { isEnable: true, startMin: 22 * 60 + 30, endMin: 7 * 60, mode: everyDay },
  snooze: 600,
  noDisturb: { isEnabled: false, startMin: 22 * 60, endMin: 7 * 60 },
  tracking: true,

  watchButtons: [
    buttons.ACTIVITY_DATA,
    buttons.WEATHER,
    buttons.MUSIC_CONTROL,
    buttons.DONT_DISTURB,
  ].map(({ value }) => value),
  quickReplies: ['On my way', 'Call you later', 'In a meeting', 'Yes, gladly', 'Sorry, not today'],
  watchFace: 1,
  ownFaces: [],
  ownFaceShown: null,
});
