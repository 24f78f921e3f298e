import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { plainRoute } from '@/screens/plain/plainRoute';

/** The pages of the home tab, above which the tab bar stays. */
export const routeConfigMap: RouteMap = {
  LineChart: plainRoute('Line chart'),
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
  Summary: plainRoute('Summary'),
  HistorySport: plainRoute('Workout'),
  SportShare: plainRoute('Share your workout'),
};
