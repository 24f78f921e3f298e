/*
 * Gathers the pictures of the scale's own pages, one object for each part of the app. Several
 * folders hold files of the same name, so some imports carry their folder as a prefix and get the
 * short key back in their object. The short names bmi, fat, hr and weight belong to
 * screenCustomization, but muscle, water and goal belong to the top folder. Writing plain muscle
 * in scaleFeaturePictures would therefore still compile and show another picture. In that object
 * seven metrics have a twin ending in Disable; weightTrend, alias and weather have none, so a key
 * built that way finds nothing for them.
 */
import addWeightMeasurementBmi from '@/static/iotImages/tarvel/addWeightMeasurement/bmi.svg';
import date from '@/static/iotImages/tarvel/addWeightMeasurement/date.svg';
import time from '@/static/iotImages/tarvel/addWeightMeasurement/time.svg';
import addWeightMeasurementWeight from '@/static/iotImages/tarvel/addWeightMeasurement/weight.svg';
import backgroundOnly from '@/static/iotImages/tarvel/backgroundonly.svg';
import blueFrame from '@/static/iotImages/tarvel/blueFrame.svg';
import bone from '@/static/iotImages/tarvel/bone.svg';
import calendarIcon from '@/static/iotImages/tarvel/calendarIcon.svg';
import circleBackground from '@/static/iotImages/tarvel/circleBackground.svg';
import colorPieChart from '@/static/iotImages/tarvel/colorPieChart.svg';
import drawerMenu from '@/static/iotImages/tarvel/drawerMenu.svg';
import fatMan from '@/static/iotImages/tarvel/fatMan.svg';
import fullBattery from '@/static/iotImages/tarvel/fullBattery.svg';
import goal from '@/static/iotImages/tarvel/goal.svg';
import avgLoss from '@/static/iotImages/tarvel/goalWeight/avgLoss.svg';
import checkered from '@/static/iotImages/tarvel/goalWeight/checkered.svg';
import editGoalLine from '@/static/iotImages/tarvel/goalWeight/editGoalLine.svg';
import goalWeightGoal from '@/static/iotImages/tarvel/goalWeight/goal.svg';
import goalIcon from '@/static/iotImages/tarvel/goalWeight/goalIcon.svg';
import left from '@/static/iotImages/tarvel/goalWeight/left.svg';
import red from '@/static/iotImages/tarvel/goalWeight/red.svg';
import heartBeat from '@/static/iotImages/tarvel/heartBeat.svg';
import homeGreyBackground from '@/static/iotImages/tarvel/homeGreyBackground.svg';
import popupInfo from '@/static/iotImages/tarvel/Icon-PopUp-Info.svg';
import info from '@/static/iotImages/tarvel/info.svg';
import infoFat from '@/static/iotImages/tarvel/info/fat.svg';
import mass from '@/static/iotImages/tarvel/info/mass.svg';
import infoWater from '@/static/iotImages/tarvel/info/water.svg';
import lowBattery from '@/static/iotImages/tarvel/lowBattery.svg';
import mediumBattery from '@/static/iotImages/tarvel/mediumBattery.svg';
import muscle from '@/static/iotImages/tarvel/muscle.svg';
import orangeFrame from '@/static/iotImages/tarvel/orangeFrame.svg';
import pinkFrame from '@/static/iotImages/tarvel/pinkFrame.svg';
import purpleFrame from '@/static/iotImages/tarvel/purpleFrame.svg';
import redFrame from '@/static/iotImages/tarvel/redFrame.svg';
import alias from '@/static/iotImages/tarvel/screenCustomization/alias.svg';
import bmi from '@/static/iotImages/tarvel/screenCustomization/bmi.svg';
import bmiDisable from '@/static/iotImages/tarvel/screenCustomization/bmiDisable.svg';
import bones from '@/static/iotImages/tarvel/screenCustomization/bones.svg';
import bonesDisable from '@/static/iotImages/tarvel/screenCustomization/bonesDisable.svg';
import fat from '@/static/iotImages/tarvel/screenCustomization/fat.svg';
import fatDisable from '@/static/iotImages/tarvel/screenCustomization/fatDisable.svg';
import hr from '@/static/iotImages/tarvel/screenCustomization/hr.svg';
import hrDisable from '@/static/iotImages/tarvel/screenCustomization/hrDisable.svg';
import screenCustomizationMuscle from '@/static/iotImages/tarvel/screenCustomization/muscle.svg';
import muscleDisable from '@/static/iotImages/tarvel/screenCustomization/muscleDisable.svg';
import screenCustomizationWater from '@/static/iotImages/tarvel/screenCustomization/water.svg';
import waterDisable from '@/static/iotImages/tarvel/screenCustomization/waterDisable.svg';
import weather from '@/static/iotImages/tarvel/screenCustomization/weather.svg';
import weight from '@/static/iotImages/tarvel/screenCustomization/weight.svg';
import weightDisable from '@/static/iotImages/tarvel/screenCustomization/weightDisable.svg';
import weightTrend from '@/static/iotImages/tarvel/screenCustomization/weightTrend.svg';
import tabBarDashBoard from '@/static/iotImages/tarvel/tabBarDashBoard.svg';
import tabBarGoal from '@/static/iotImages/tarvel/tabBarGoal.svg';
import tabBarHistory from '@/static/iotImages/tarvel/tabBarHistory.svg';
import tabBarSetting from '@/static/iotImages/tarvel/tabBarSetting.svg';
import tabBarUnderline from '@/static/iotImages/tarvel/tabBarUnderline.svg';
import tutorialBmi from '@/static/iotImages/tarvel/tutorial/bmi.svg';
import bodyFat from '@/static/iotImages/tarvel/tutorial/bodyFat.svg';
import bodyWater from '@/static/iotImages/tarvel/tutorial/bodyWater.svg';
import boneMass from '@/static/iotImages/tarvel/tutorial/boneMass.svg';
import tutorialHr from '@/static/iotImages/tarvel/tutorial/hr.svg';
import muscleMass from '@/static/iotImages/tarvel/tutorial/muscleMass.svg';
import userId from '@/static/iotImages/tarvel/tutorial/userId.svg';
import tutorialWeather from '@/static/iotImages/tarvel/tutorial/weather.svg';
import tutorialWeightTrend from '@/static/iotImages/tarvel/tutorial/weightTrend.svg';
import unknownUser from '@/static/iotImages/tarvel/unknownUser.svg';
import water from '@/static/iotImages/tarvel/water.svg';
import yellowFrame from '@/static/iotImages/tarvel/yellowFrame.svg';

/**
 * Pictures shared by the scale's main pages: frames in six colours, the tab bar, backgrounds,
 * metric icons and three battery levels. The metric icons here are not those of
 * scaleFeaturePictures, even where the key is the same: muscle and water name different files in
 * the two objects, and bone here is bones there. The battery levels are separate keys and not an
 * ordered list as for the earbuds, so the caller has to choose one by name. Likewise info and
 * popupInfo are two different files.
 */
export const scaleViewPictures = {
  backgroundOnly,
  goal,
  yellowFrame,
  orangeFrame,
  purpleFrame,
  redFrame,
  pinkFrame,
  blueFrame,
  fatMan,
  muscle,
  bone,
  heartBeat,
  colorPieChart,
  water,
  tabBarDashBoard,
  tabBarHistory,
  tabBarGoal,
  tabBarSetting,
  tabBarUnderline,
  drawerMenu,
  circleBackground,
  homeGreyBackground,
  calendarIcon,
  unknownUser,
  fullBattery,
  mediumBattery,
  lowBattery,
  info,
  popupInfo,
};

/** The screens of the scale; the greyed ones stand for a metric that is not chosen. */
export const scaleFeaturePictures = {
  weight,
  weightTrend,
  alias,
  bmi,
  muscle: screenCustomizationMuscle,
  fat,
  bones,
  water: screenCustomizationWater,
  hr,
  weather,
  weightDisable,
  bmiDisable,
  muscleDisable,
  fatDisable,
  bonesDisable,
  waterDisable,
  hrDisable,
};

/** The rows of the form for a weigh-in entered by hand. */
export const weighInPictures = {
  bmi: addWeightMeasurementBmi,
  date,
  time,
  weight: addWeightMeasurementWeight,
};

/**
 * The goal here comes from the goalWeight folder and differs from the goal in scaleViewPictures;
 * goalIcon is a third file. Take care which object a page reads from, because the key alone does
 * not tell them apart.
 */
export const weightGoalPictures = {
  checkered,
  red,
  goal: goalWeightGoal,
  left,
  avgLoss,
  goalIcon,
  editGoalLine,
};

/**
 * These keys match scaleFeaturePictures only for bmi, hr, weather and weightTrend. The others
 * differ, such as bodyFat for fat and boneMass for bones, so a feature key needs translating
 * before it is used here. There is no entry for weight.
 */
export const scaleTutorialPictures = {
  bmi: tutorialBmi,
  bodyFat,
  bodyWater,
  boneMass,
  hr: tutorialHr,
  muscleMass,
  userId,
  weather: tutorialWeather,
  weightTrend: tutorialWeightTrend,
};

/** The body-composition pages. */
export const bodyPictures = { fat: infoFat, mass, water: infoWater };
