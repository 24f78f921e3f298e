import { nativeModule } from '@/platform/native';

/** An event of the phone's calendar; its times are texts as that calendar gives them. */
export interface CalendarInfo {
  startDate: string;
  endDate: string;
  remindDate: string;
  title: string;
  content: string;
}

/** The phone's calendar; it may answer nothing. */
export interface CalendarUtilsModule {
  getCalendar: () => CalendarInfo[] | null;
}

export const CalendarUtils = nativeModule<CalendarUtilsModule>('CalendarUtilsModule');
