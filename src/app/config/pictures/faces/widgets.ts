import halvoBattery from '@/static/watchface/widget/setting_watch_faces_widget_battery.svg';
import halvoCal from '@/static/watchface/widget/setting_watch_faces_widget_calories.svg';
import halvoDate from '@/static/watchface/widget/setting_watch_faces_widget_date.svg';
import halvoDistance from '@/static/watchface/widget/setting_watch_faces_widget_distance.svg';
import halvoHrate from '@/static/watchface/widget/setting_watch_faces_widget_heart_rate.svg';
import halvoMinute from '@/static/watchface/widget/setting_watch_faces_widget_sport_time.svg';
import halvoStep from '@/static/watchface/widget/setting_watch_faces_widget_step.svg';
import halvoWeather from '@/static/watchface/widget/setting_watch_faces_widget_weather.svg';
import corvik3Battery from '@/static/watchface/corvikFace/widget/icon_prow.svg';
import corvik3Cal from '@/static/watchface/corvikFace/widget/icon_caol.svg';
import corvik3Date from '@/static/watchface/corvikFace/widget/icon_daily.svg';
import corvik3Distance from '@/static/watchface/corvikFace/widget/icon_ocation.svg';
import corvik3Hrate from '@/static/watchface/corvikFace/widget/icon_heart.svg';
import corvik3Minute from '@/static/watchface/corvikFace/widget/icon_time.svg';
import corvik3Step from '@/static/watchface/corvikFace/widget/icon_steps.svg';

export const halvoWidgets = {
  battery: halvoBattery,
  cal: halvoCal,
  date: halvoDate,
  distance: halvoDistance,
  hrate: halvoHrate,
  minute: halvoMinute,
  step: halvoStep,
  weather: halvoWeather,
};

export const corvik3Widgets = {
  battery: corvik3Battery,
  cal: corvik3Cal,
  date: corvik3Date,
  distance: corvik3Distance,
  hrate: corvik3Hrate,
  minute: corvik3Minute,
  step: corvik3Step,
  weather: halvoWeather,
};
