import type { CacheState, PickedPicture, WatchSettingChange } from '../types/cache';
import { declare } from './declare';

type Part<Field extends keyof CacheState> = Partial<CacheState[Field]>;

export const cacheActions = {
  supportedTarget: declare<number[]>('SUPPORTED_TARGET'),
  cacheShareBackground: declare<PickedPicture | null>('CACHE_SHARE_BACKGROUND'),
  cacheCalendar: declare<Part<'calendar'>>('CACHE_CALENDAR'),
  cacheAvatar: declare<PickedPicture | null>('CACHE_AVATAR'),
  cacheProfile: declare<Part<'profile'>>('CACHE_PROFILE'),
  cacheUnit: declare<CacheState['unit']>('CACHE_UNIT'),
  cacheWatchSetting: declare<WatchSettingChange>('CACHE_WATCH_SETTING'),
  cacheResetWatchSetting: declare('CACHE_RESET_WATCH_SETTING'),
  weather: declare<Part<'weather'>>('CACHE_WEATHER'),
  reminderMaxCount: declare<CacheState['reminderMaxCount']>('REMINDER_MAXCOUNT'),
  cacheDate: declare<string>('CACHE_DATE'),
  cacheTab: declare<string>('CACHE_TAB'),
  cacheRecommendedWaterGoal: declare<number>('CACHE_RECOMMENDED_WATER_GOAL'),
  activityHome: declare<Part<'activity'>>('ACTIVITY_HOME'),
  cacheSummary: declare<Part<'summary'>>('CACHE_SUMMARY'),
  replaceCacheSummary: declare<CacheState['summary']>('CACHE_SUMMARY_REPLACE'),
  cacheSportsList: declare<CacheState['sportsList']>('SPORTS_LIST'),
  cacheSportsDetails: declare<Part<'sportDetails'>>('SPORTS_DETAILS'),
  replaceCacheSportsDetails: declare<CacheState['sportDetails']>('SPORTS_DETAILS_REPLACE'),
  cacheWatchface: declare<CacheState['watchface']>('CACHE_WATCHFACE'),
  replaceCacheWatchface: declare<CacheState['watchface']>('CACHE_WATCHFACE_REPLACE'),
  cacheWatchfaceShow: declare<CacheState['watchface$1']>('CACHE_WATCHFACE_SHOW'),
  replaceCacheWatchfaceShow: declare<CacheState['watchface$1']>('CACHE_WATCHFACE_SHOW_REPLACE'),
  watchfaceConfig: declare<CacheState['watchfaceConfig']>('WATCHFACE_CONFIG_SHOW'),
  replaceWatchfaceConfig: declare<CacheState['watchfaceConfig']>('WATCHFACE_CONFIG_SHOW_REPLACE'),
};
