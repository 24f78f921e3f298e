/*
 * Gathers the pictures for the settings pages, from night mode and calibration to the camera and
 * health services. Two different files are called watch: the short import is the calibration
 * layer, and the one for the buttons gets its short key back in its own object.
 */
import appleHealth from '@/static/apple/appleHealthLogo.svg';
import dot from '@/static/calibration/circel.svg';
import hourHand from '@/static/calibration/icon_hour.svg';
import minuteHand from '@/static/calibration/icon_min.svg';
import watch from '@/static/calibration/pic_watchbg.svg';
import arrow from '@/static/customwatchbuttons/arrow_green.svg';
import info from '@/static/customwatchbuttons/info_icon.svg';
import customwatchbuttonsWatch from '@/static/customwatchbuttons/watch.svg';
import googleFit from '@/static/google/GoogleFit.svg';
import hasDialBlue from '@/static/nightmode/hasDialBlue.svg';
import hasDialGreen from '@/static/nightmode/hasDialGreen.svg';
import hasDialWhite from '@/static/nightmode/hasDialWhite.svg';
import noDialBlue from '@/static/nightmode/noDialBlue.svg';
import noDialGreen from '@/static/nightmode/noDialGreen.svg';
import noDialWhite from '@/static/nightmode/noDialWhite.svg';
import album from '@/static/setting/camera_album.svg';
import turn from '@/static/setting/camera_back.svg';
import capture from '@/static/setting/camera_capture.svg';

/**
 * Two dial variants in three colours, each combination present, so a key can be put together from
 * both choices.
 */
export const nightModePictures = {
  hasDialBlue,
  hasDialWhite,
  hasDialGreen,
  noDialBlue,
  noDialWhite,
  noDialGreen,
};

/** Layers of one size; both hands point to 12 and turn around the middle. */
export const calibrationPictures = { watch, dot, hourHand, minuteHand };

/**
 * The shares in watchButtonPlaces fit this watch picture and must be measured again if it changes;
 * drawn 200 by 200, up lies at 162, 73.
 */
export const watchButtonPictures = { watch: customwatchbuttonsWatch, arrow, info };

/** Where the buttons are on the picture of the watch, as shares of its width and height. */
export const watchButtonPlaces = {
  up: { x: 0.81, y: 0.365 },
  oneTouch: { x: 0.87, y: 0.5 },
  down: { x: 0.81, y: 0.635 },
};

export const cameraPictures = { album, capture, turn };

export const healthPictures = { appleHealth, googleFit };
