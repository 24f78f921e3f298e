/*
 * Draws a table of the settings in the watch's memory. rowsOf turns the whole memory into rows of
 * words, each tagged with the feature it belongs to, and the control keeps the rows whose feature
 * the model has. The small functions before it turn flags, minutes, week days and buttons into
 * text. Nothing here changes the watch.
 */
import { WatchDateFormat } from '@/app/config/dateOrders';
import { NotifySource } from '@/app/config/notifications';
import { RemindMode, WeekRepeatMode } from '@/app/config/reminders';
import { PowerOffMode } from '@/app/config/watchAnswers';
import { CustomWatchButtonsType } from '@/app/config/watchButtons';
import type { Device } from '../../../devices/Device';
import type { Feature } from '../../../devices/models';
import type { PanelControl } from '../../PanelControl';

/** "MISSED_CALLS" as "missed calls". */
const inWords = (name = '') => name.replaceAll('_', ' ').toLowerCase();
const onOff = (isOn: boolean) => (isOn ? 'on' : 'off');
/**
 * Takes minutes since midnight and reads them as a time in UTC, so the browser's zone doesn't
 * matter: 450 gives 07:30. A full 1440 wraps to 00:00.
 */
const clock = (minutes: number) => new Date(minutes * 60_000).toISOString().slice(11, 16);
/**
 * A start of 540 and an end of 1080 give "09:00 to 18:00".
 */
const hours = ({ startMin, endMin }: { startMin: number; endMin: number }) =>
  `${clock(startMin)} to ${clock(endMin)}`;
/**
 * Each day becomes the first two letters of its name, so MONDAY reads "mo". An undefined list
 * gives an empty text.
 */
const days = (numbers: number[] = []) =>
  numbers.map((day) => inWords(WeekRepeatMode[day]).slice(0, 2)).join(' ');
/**
 * The buttons hold values, so the title is sought by value; one that matches nothing gives an
 * empty text.
 */
const functionOf = (value: number) =>
  inWords(Object.values(CustomWatchButtonsType).find((each) => each.value === value)?.title);

/**
 * The name is also the key of its table row, so no two rows may share one. A feature can have
 * several rows, as HeartRate does, and they come and go together.
 */
function rowsOf({ memory, model }: Device): [Feature, name: string, held: string][] {
  const { heartRateTimer: pulse, heartRateAlert: rates, inactivity, nightMode } = memory;
  const { temperatureTimer: warmth, temperatureAlert: fever, timeFormat, soundMode } = memory;
  // The days are added only for models that repeat by week day.
  const week = model.repeatsByWeekDay ? `, ${days(inactivity.mode)}` : '';
  // Modes count from 1, so 2 is green.
  const colour = ['blue', 'green', 'white'][nightMode.mode - 1];
  // A format that isn't set reads as the one numbered 0.
  const order = WatchDateFormat[timeFormat.format ?? 0];
  // Units differ between the fields: the pulse interval, inactivity duration and snooze are
  // divided by 60 to give minutes, so 600 reads 10, while the temperature interval is shown
  // undivided.
  return [
    ['HeartRate', 'Heart rate', `${onOff(pulse.isEnable)}, every ${pulse.interval / 60} min`],
    ['HeartRate', 'Rate alert', `${onOff(rates.isEnable)}, ${rates.minRate} to ${rates.maxRate}`],
    ['BodyTemperature', 'Temperature', `${onOff(warmth.isEnable)}, every ${warmth.interval} min`],
    [
      'BodyTemperature',
      'Fever alert',
      `${onOff(fever.isEnable)}, ${fever.alertRate.toFixed(1)} °C`,
    ],
    ['ActivityTracking', 'Tracking', onOff(memory.tracking)],
    ['CalorieType', 'Resting calories', onOff(memory.restingCalories)],
    [
      'InActivity',
      'Inactivity',
      `${onOff(inactivity.isEnable)}, after ${inactivity.duration / 60} min, ${hours(inactivity)}${week}`,
    ],
    ['Sleep', 'Sleep', `${onOff(memory.sleepTime.isEnable)}, ${hours(memory.sleepTime)}`],
    ['LargeText', 'Large text', onOff(memory.largeText)],
    ['LeftHand', 'Wrist', memory.leftHand ? 'left' : 'right'],
    ['PowerOffMode', 'Switched off', inWords(PowerOffMode[memory.powerOffMode])],
    [
      'RemindMode',
      'Sound',
      `ring ${onOff(soundMode.isRingEnable)}, vibration ${onOff(soundMode.isVibrationEnable)}`,
    ],
    ['AnalogMode', 'Night mode', `${colour}, ${nightMode.hasDial ? 'with' : 'no'} dial`],
    ['TimeFormat', 'Time and date', `${timeFormat.is12Hours ? 12 : 24} hours, ${order}`],
    ['HandUp', 'Flick', onOff(memory.wristFlick)],
    ['Backlight', 'Screen time-out', `${memory.screenTimeOut.duration} s`],
    ['Snooze', 'Snooze', `${memory.snooze / 60} min`],
    [
      'NoDisturb',
      'Quiet hours',
      `${onOff(memory.noDisturb.isEnabled)}, ${hours(memory.noDisturb)}`,
    ],
    ['CustomWatchButtons', 'Buttons', memory.watchButtons.map(functionOf).join(', ')],
    ['DefaultSms', 'Replies', memory.quickReplies.join(' · ') || 'none'],
    ['AntiLost', 'Anti-lost alarm', onOff(memory.antiLost)],
    ...memory.notifications.map(({ source, isEnable, mode }): [Feature, string, string] => [
      'NotifySetting',
      `Tells of ${inWords(NotifySource[source])}`,
      isEnable ? inWords(RemindMode[mode]) : 'off',
    ]),
  ];
}

/** The settings as the watch has them, whatever the app shows. */
export const control: PanelControl = {
  title: 'What the watch holds',
  group: 'Watch',
  place: 15,
  Control: ({ phone }) => {
    const device = phone.devices.inHand;
    // All rows are built first, even for features that the model lacks, so the memory must hold
    // each of these settings for every model.
    const rows = rowsOf(device).filter(([feature]) => device.model.features.includes(feature));
    // A model with none of these features gets no table at all.
    if (rows.length === 0) return null;
    return (
      <table className="road">
        <tbody>
          {rows.map(([, name, held]) => (
            <tr key={name}>
              <th scope="row">{name}</th>
              <td>{held}</td>
            </tr>
          ))}
        </tbody>
      </table>
    );
  },
};
