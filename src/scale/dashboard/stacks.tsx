/*
 * Builds one stack of pages for each of the scale's three tabs and decides what a press on the tab
 * does. `pagesOfTabs` supplies names and components, `TabStack` turns them into screens, and the
 * exported components add their own press handling. Pages behind `laterScreen` are imported on
 * demand, while the dashboard is imported directly.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { useDispatch } from 'react-redux';
import { appEvents } from '@/app/events/appEvents';
import { laterScreen } from '@/app/navigation/laterScreen';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { ScaleTabs } from '@/app/navigation/routes';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { ScaleMeasurementRecord } from '@/app/store/types/tarvel';
import { useTabPress } from '@/screens/shared/useTabPress';
import { guarded } from '@/ui/layout/GuardedPage';
import { themes } from '@/ui/theme/themes';
import { ScaleDashboardScreen } from './home/ScaleDashboardScreen';
import type { ScaleChartMetric } from './metrics';

/**
 * Merges these pages into the app's own interface, so their parameters are typed wherever that
 * interface is used.
 */
declare module '@/app/navigation/routes' {
  interface PageParams {
    ScaleChart: { selectedItem: string; lastMeasurementDate: string };
    Information: { item: ScaleChartMetric[]; title: string[] };
    MeasurementsDetails: { singleMeasurement: ScaleMeasurementRecord };
  }
}

type Pages = Record<string, ComponentType>;

/** The first page of each is the one that its tab opens with. */
export const pagesOfTabs = {
  ScaleDashboardBase: {
    ScaleDashboard: ScaleDashboardScreen,
    ScaleChart: laterScreen(async () => (await import('./chart/ScaleChart')).ScaleChart),
    Information: laterScreen(
      async () => (await import('./information/InformationScreen')).InformationScreen,
    ),
  },
  ScaleHistoryBase: {
    ScaleHistory: laterScreen(
      async () => (await import('./history/ScaleHistoryScreen')).ScaleHistoryScreen,
    ),
    MeasurementsDetails: laterScreen(
      async () => (await import('./history/MeasurementsDetailsScreen')).MeasurementsDetailsScreen,
    ),
  },
  ScaleGoalBase: {
    ScaleGoal: laterScreen(async () => (await import('./goal/ScaleGoalScreen')).ScaleGoalScreen),
    EditGoal: laterScreen(async () => (await import('./goal/EditGoalScreen')).EditGoalScreen),
  },
} satisfies { [Tab in keyof ScaleTabs]: Record<ScaleTabs[Tab], ComponentType> };

/**
 * One factory result serves all three tabs, because navigation state belongs to each rendered
 * Navigator and not to this object.
 */
const Stack = createStackNavigator();

const TabStack = ({ pages }: { pages: Pages }) => (
  <Stack.Navigator
    screenLayout={guarded}
    screenOptions={{
      headerShown: false,
      cardStyle: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
    }}
  >
    {Object.entries(pages).map(([name, screen]) => (
      <Stack.Screen key={name} name={name} component={screen} />
    ))}
  </Stack.Navigator>
);

export function ScaleDashboardBase() {
  // Without `prevent`, the bar's own handling goes ahead as well. Closing the upper pages is
  // announced before the refresh.
  useTabPress(() => {
    appEvents.emit('goBackToDashBoard');
    appEvents.emit('refreshDashboard');
  });
  return <TabStack pages={pagesOfTabs.ScaleDashboardBase} />;
}

// Going to a tab's first page opens the tab too. The bar's own press would hand it the page that it showed before.

export function ScaleHistoryStack() {
  const dispatch = useDispatch<AppDispatch>();
  useTabPress(({ wasOpen, prevent }) => {
    // Must stop the bar's press, or that would compete with the navigation below and could bring
    // back a details page.
    prevent();
    dispatch(navigateAction('ScaleHistory'));
    // `wasOpen` describes the tab before this press, so a press within the open history returns to
    // its first page without the event.
    if (!wasOpen) appEvents.emit('addMeasurement');
  });
  return <TabStack pages={pagesOfTabs.ScaleHistoryBase} />;
}

export function ScaleGoalBase() {
  const dispatch = useDispatch<AppDispatch>();
  useTabPress(({ prevent }) => {
    prevent();
    // Sent on each press, whether or not a goal was changed, and before the navigation.
    appEvents.emit('goalEdited');
    dispatch(navigateAction('ScaleGoal'));
  });
  return <TabStack pages={pagesOfTabs.ScaleGoalBase} />;
}
