import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { CalendarParams } from '../CalendarPage/CalendarPage';
import type { MapSource } from '../workouts/detail/TrackMap';

declare module '@/app/navigation/routes' {
  interface PageParams {
    Calendar: CalendarParams;
    SportShare: { mapSource: MapSource; shareType: string };
  }
}

/** The pages of the home tab, above which the tab bar stays. */
export const routeConfigMap = {
  LineChart: {
    screen: laterScreen(async () => (await import('../workouts/LineChartDemo')).LineChartDemo),
  },
  SleepDayChart: {
    screen: laterScreen(
      async () => (await import('../SleepDayChartPage/SleepDayChartPage')).SleepDayChartPage,
    ),
  },
  TodayGoal: {
    screen: laterScreen(async () => (await import('../TodayGoal/TodayGoal')).TodayGoal),
  },
  Calendar: {
    screen: laterScreen(async () => (await import('../CalendarPage/CalendarPage')).CalendarPage),
  },
  Summary: {
    screen: laterScreen(async () => (await import('../summary/Summary')).Summary),
  },
  HistorySport: {
    screen: laterScreen(async () => (await import('../workouts/detail/HistorySport')).HistorySport),
  },
  SportShare: {
    screen: laterScreen(async () => (await import('../sharing/SportShare')).SportShare),
  },
} satisfies RouteMap;
