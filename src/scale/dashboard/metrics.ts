/*
 * Lists the scale's metrics with their colours, pictures and groups, and finds their titles. The
 * list is built once when the module loads, while titles are translated at each call and so follow
 * the current language.
 */
import type { Picture } from '@/app/config/pictures/picture';
import type { ScaleMetric } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { scaleImages } from './scaleImages';

export interface ScaleChartMetric {
  name: ScaleMetric;
  color: string;
  imageResourceEnable: Picture;
  imageResourceDisable: Picture;
  headerGradient: readonly [left: string, right: string];
  /** Metrics of one group are shown together. */
  group: number;
}

const metric = (
  name: ScaleMetric,
  group: number,
  color: string,
  ...headerGradient: [string, string]
): ScaleChartMetric => {
  // The pictures of `bone` go by another key: `bones` and `bonesDisable`. The other metrics use
  // their own name.
  const icon = name === 'bone' ? 'bones' : name;
  const { [icon]: imageResourceEnable, [`${icon}Disable` as const]: imageResourceDisable } =
    scaleImages.icons;
  return { name, color, imageResourceEnable, imageResourceDisable, headerGradient, group };
};

/**
 * The order counts, since filtering by group keeps it: group 2 gives bone, then water. The pulse
 * is alone in group 3.
 */
export const metrics = [
  metric('weight', 0, '#298498', '#71c0a3', '#1a99a8'),
  metric('bmi', 0, '#D62851', '#E86F74', '#E0196B'),
  metric('fat', 1, '#F5A909', '#EEE04D', '#F49915'),
  metric('muscle', 1, '#F0410E', '#EC8A31', '#DA3910'),
  metric('bone', 2, '#672E87', '#B86DAC', '#401570'),
  metric('water', 2, '#1D398D', '#5198C2', '#194695'),
  metric('hr', 3, '#870A14', '#E03045', '#931513'),
];

export const selectedItemsOfGroup = (group: number) => metrics.filter((one) => one.group === group);

const titleKeys = {
  weight: 'Weight',
  bmi: 'BMI',
  fat: 'BodyFat',
  muscle: 'MuscleMass',
  bone: 'BoneMass',
  water: 'BodyWater',
  hr: 'HeartRate',
} as const;

/** Greek capitals take no accent. Lists show the same words in small letters, so the catalogue has to keep it. */
const inCapitals = (text: string) =>
  text.toUpperCase().replace(/[ΆΈΉΊΌΎΏ]/g, (letter) => letter.normalize('NFD').charAt(0));

/**
 * The line break is for places with two lines. A text such as "Body\nFat" becomes "BODY FAT" here;
 * only the first break is replaced.
 */
export const getHeaderTitle = (name: ScaleMetric): string =>
  inCapitals(i18n.t(titleKeys[name])).replace('\n', ' ');
