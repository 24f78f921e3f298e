import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { useEffect, useState, useSyncExternalStore, type ComponentType } from 'react';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import { NavigationHelper, type StackNavigator } from '@/app/navigation/NavigationHelper';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { AppDispatch } from '@/app/store/types/RootState';
import { useIsPast } from '@/app/utils/useIsPast';
import { watched } from '@/app/utils/watched';
import { onBackKey } from '@/platform/backKey';
import { hostOS } from '@/platform/host';
import { onAppState } from '@/platform/lifecycle/appState';
import { onDeveloperMenu } from '@/platform/lifecycle/developerMenu';
import { guarded } from '@/ui/layout/GuardedPage';
import { themes } from '@/ui/theme/themes';
import { followAppState } from './followAppState';
import { followLinks } from './followLinks';
import { Launch } from './Launch';
import { OpeningPages } from './OpeningPages';
import { openLink } from './openLink';
import { rootRouteMap } from './rootRouteMap';
import { setupAction } from './setupAction';
import { useNewDay } from './useNewDay';

type Pages = PartialState<NavigationState>;

const QUICK_START_MS = 50;

const Stack = createStackNavigator();
const container = createNavigationContainerRef();

/** As the framework does it on phones; it hears no back key in a browser. */
function goBack(): boolean {
  const canGoBack = container.isReady() && container.canGoBack();
  if (canGoBack) container.goBack();
  return canGoBack;
}

/**
 * The root stack as the app's services reach it. Until the first page is known only the launch picture is drawn: the
 * stack is built once, with that page on it.
 */
function createRootNavigator(begin: (pages: Pages) => void) {
  let early: Pages | undefined;
  const navigator: StackNavigator = {
    getRootState: () => (container.isReady() ? container.getRootState() : early) as NavigationState,
    resetRoot: (pages) => {
      if (container.isReady()) container.resetRoot(pages);
      else begin((early = pages));
    },
    navigate: (...where) => container.dispatch(CommonActions.navigate(...where)),
  };
  /** The stack stands; it may have been told of other pages meanwhile. */
  const onReady = (begunWith: Pages) => {
    if (early && early !== begunWith) container.resetRoot(early);
    early = undefined;
  };
  return { navigator, onReady };
}

/** The phone shows a launch picture until the app draws. In a quick start this one would only flicker after it. */
const LaunchWhenSlow = () => useIsPast(QUICK_START_MS) && <Launch />;

/** The one stack of pages that the whole app stands on. */
export function AppNavigator() {
  const dispatch = useDispatch<AppDispatch>();
  useNewDay();
  const [first] = useState(() => watched<Pages | undefined>(undefined));
  const pages = useSyncExternalStore(first.watch, first.get);
  const [{ navigator: rootNavigator, onReady }] = useState(() =>
    createRootNavigator((wanted) => first.set(first.get() ?? wanted)),
  );

  useEffect(() => {
    NavigationService.setTopLevelNavigator(rootNavigator);
    const stopKeys = onBackKey(goBack);
    const stopMenu = onDeveloperMenu('Developer page', () => dispatch(navigateAction('Test')));
    NavigationHelper.registerStackNavigator('App', rootRouteMap, rootNavigator);
    // A link that opens the app waits for the first page, which it then lies upon.
    const ready = dispatch(setupAction());
    const stopStates = onAppState((state) => dispatch(followAppState(state, ready)));
    const stopLinks = followLinks((link) => void ready.then(() => dispatch(openLink(link))));
    return () => {
      stopKeys();
      stopMenu();
      stopStates();
      stopLinks();
      NavigationHelper.removeStackNavigator('App');
      NavigationService.setTopLevelNavigator(null);
    };
  }, [dispatch, rootNavigator]);

  if (!pages) return <LaunchWhenSlow />;
  return (
    <NavigationContainer
      ref={container}
      initialState={pages}
      documentTitle={noTitle}
      onReady={() => onReady(pages)}
    >
      <Stack.Navigator
        initialRouteName="Launch"
        screenLayout={guarded}
        layout={({ state, children }) => <OpeningPages state={state}>{children}</OpeningPages>}
        screenOptions={{
          headerShown: false,
          // In a browser a page would else grow beyond its window.
          cardStyle: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
          ...(hostOS() === 'android' ? TransitionPresets.RevealFromBottomAndroid : undefined),
        }}
      >
        {Object.entries(rootRouteMap).map(([name, { screen, options }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen as ComponentType}
            options={options}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const noTitle = { enabled: false };
