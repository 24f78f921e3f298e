import dayjs from 'dayjs';
import { DATE_FORMAT_STDZ } from '@/app/config/dateFormats';
import { seededRandom } from '../seededRandom';
import { rounded, type WeighIn } from './WeighIn';

const DAYS = 3 * 365;
const HEIGHT = 1.82;

/** So many days ago the goal was set. */
export const GOAL_AGE = 400;

function bodyAt(weight: number, random: () => number) {
  const fat = 18.5 + (weight - 78) * 0.6 + random() * 0.6;
  return {
    weight: rounded(weight),
    fat: rounded(fat),
    muscle: rounded(95.9 - fat),
    bone: 4.1,
    water: rounded((100 - fat) * 0.72),
    bmi: rounded(weight / HEIGHT ** 2),
    hr: 60 + Math.floor(random() * 16),
  };
}

/**
 * Three years of mornings that come down to 78 kg, the last of them yesterday. The month before last but one is empty,
 * some days have an evening too, some weigh-ins were taken in socks, and five days ago one was taken late and far away.
 */
export function pastWeighIns(now: number): WeighIn[] {
  const random = seededRandom(55);
  const today = dayjs(now).startOf('day');
  const away = today.subtract(3, 'month').format('YYYY-MM');
  const weighIns: WeighIn[] = [];
  for (let ago = DAYS; ago >= 1; ago -= 1) {
    const day = today.subtract(ago, 'day');
    const weight = 77.8 + (ago / DAYS) * 11 + Math.sin(ago / 29) * 0.7 + random() * 0.6;
    const add = (datetime: string, more = 0, lacks = {}) =>
      weighIns.push({
        id: `past-${weighIns.length + 1}`,
        datetime,
        ...bodyAt(weight + more, random),
        ...lacks,
      });
    const at = (minutes: number) => day.add(minutes, 'minute').format(DATE_FORMAT_STDZ);

    if (ago === 5) add(`${day.format('YYYY-MM-DD')}T23:52:10-08:00`, 0.5);
    else if (ago % 7 !== 3 && day.format('YYYY-MM') !== away) {
      const inSocks = ago % 23 === 6 && { fat: null, muscle: null, bone: null, water: null };
      add(at(410 + Math.floor(random() * 50)), 0, {
        ...inSocks,
        ...(ago % 9 === 8 && { hr: null }),
      });
      if (ago % 11 === 2) add(at(1275), 0.8);
    }
  }
  return weighIns.sort((one, other) => Date.parse(one.datetime) - Date.parse(other.datetime));
}

/** Of guests, and of somebody who stepped on with a bag. */
export function unknownWeighIns(now: number): WeighIn[] {
  const random = seededRandom(5);
  return [81.4, 70.2, 24.6, 70.5, 81.1].map((weight, at) => ({
    id: `unknown-${at + 1}`,
    datetime: dayjs(now)
      .startOf('day')
      .subtract(13 - 3 * at, 'day')
      .add(1085 + 17 * at, 'minute')
      .format(DATE_FORMAT_STDZ),
    weight,
    hr: 64 + Math.floor(random() * 20),
  }));
}
