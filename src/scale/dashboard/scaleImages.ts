/*
 * Gathers the scale's pictures under one object and adds a lookup by position. The position in
 * `features` is the key, so moving an entry changes the picture that a number gets.
 */
import type { Picture } from '@/app/config/pictures/picture';
import {
  bodyPictures,
  scaleFeaturePictures,
  scaleTutorialPictures,
  scaleViewPictures,
  weighInPictures,
  weightGoalPictures,
} from '@/app/config/pictures/scaleViews';

/** In the order in which the scale shows them. */
const features = [
  'weight',
  'weightTrend',
  'alias',
  'bmi',
  'muscle',
  'fat',
  'bones',
  'water',
  'hr',
  'weather',
] as const;

/**
 * Index 3 gives the picture of `bmi`; an index outside the list gives undefined.
 */
export function screenCustomizationIcon(index: number): Picture | undefined {
  const feature = features[index];
  return feature && scaleFeaturePictures[feature];
}

/** The pictures of the scale's pages. */
export const scaleImages = {
  ...scaleViewPictures,
  screenCustomizationIcon,
  icons: scaleFeaturePictures,
  addWeightMeasurement: weighInPictures,
  goalWeight: weightGoalPictures,
  tutorial: scaleTutorialPictures,
  infos: bodyPictures,
};
