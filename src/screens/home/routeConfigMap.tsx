import type { RouteMap } from '@/app/navigation/RouteMap';
import { plainRoute } from '@/screens/plain/plainRoute';
import { CalendarPage } from './CalendarPage/CalendarPage';
import { SleepDayChartPage } from './SleepDayChartPage/SleepDayChartPage';
import { TodayGoal } from './TodayGoal/TodayGoal';

/** The pages of the home tab, above which the tab bar stays. */
export const routeConfigMap: RouteMap = {
  LineChart: plainRoute('Line chart'),
  SleepDayChart: { screen: SleepDayChartPage },
  TodayGoal: { screen: TodayGoal },
  Calendar: { screen: CalendarPage },
  Summary: plainRoute('Summary'),
  HistorySport: plainRoute('Workout'),
  SportShare: plainRoute('Share your workout'),
};
