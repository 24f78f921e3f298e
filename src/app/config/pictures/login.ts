/*
 * Gathers the pictures for choosing a product, filling in a profile, setting goals and turning
 * Bluetooth on. They are grouped by step, so a page takes one object instead of many imports.
 * Watch and scale have their own profile backgrounds under the same three keys, so code can pick
 * the product first and then read height, weight or birthday in one way.
 */
import earbuds from '@/static/iotImages/devices/Visuel-Earphones.svg';
import watches from '@/static/iotImages/devices/Visuel-Samrtwatches.svg';
import smartDevices from '@/static/iotImages/devices/Visuel-Smart-devices.svg';
import avatarSample from '@/static/login/avatar-sample.svg';
import birthday from '@/static/login/birthday-background.svg';
import calories from '@/static/login/daily-calories-background.svg';
import distance from '@/static/login/daily-distance-background.svg';
import steps from '@/static/login/daily-steps-background.svg';
import android from '@/static/login/enable-ble-android.svg';
import ios from '@/static/login/enable-ble-ios.svg';
import height from '@/static/login/height-background.svg';
import launch from '@/static/login/launch.svg';
import logo from '@/static/login/logo.svg';
import scaleBirthdayBackground from '@/static/login/scale-birthday-background.svg';
import scaleHeightBackground from '@/static/login/scale-height-background.svg';
import scaleWeightBackground from '@/static/login/scale-weight-background.svg';
import earbudsBackground from '@/static/login/select-Oryne.svg';
import watchBackground from '@/static/login/select-your-device-background.svg';
import activeMinutes from '@/static/login/set-activie-minutes-background.svg';
import select from '@/static/login/set-goals-background.svg';
import selectForScale from '@/static/login/set-your-goal.svg';
import weight from '@/static/login/weight-background.svg';

export const loginPictures = { launch, logo, avatarSample };

/** The three kinds of products to choose from. */
export const categoryPictures = { watches, earbuds, smartDevices };

/** Dark texts lie on the height pages, white ones on the others. */
export const profileBackgrounds = {
  watch: { height, weight, birthday },
  scale: {
    height: scaleHeightBackground,
    weight: scaleWeightBackground,
    birthday: scaleBirthdayBackground,
  },
};

/**
 * Two of these, select and selectForScale, are alternatives for the same purpose; the other four
 * each belong to one daily goal.
 */
export const goalBackgrounds = { select, selectForScale, steps, distance, activeMinutes, calories };

/**
 * The Bluetooth picture is keyed by android and ios, so the name of the platform can serve
 * directly as the index.
 */
export const deviceStepPictures = {
  watchBackground,
  earbudsBackground,
  enableBluetooth: { android, ios },
};
