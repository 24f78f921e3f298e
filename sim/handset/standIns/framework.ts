/*
 * Supplies the native modules that React Native's own scripts look up. Many entries are constants
 * or do nothing. The live ones work in two directions: changes of the phone's state reach the app
 * as events, while the app reads that state, reports errors and can go to the background.
 * Questions asked with a callback are answered through `handset.later`, not within the call.
 */
import type { AppStateName } from '@/platform/phonePort';
import { constants, idle, type StandIn } from '../StandIn';

const listeners = idle('addListener', 'removeListeners');

/** What React Native asks of every phone. */
export const standIn: StandIn = (handset) => {
  const { phone, os, screen } = handset;
  // Serves as both window and screen in the dimensions, so the app sees no difference between the
  // two.
  const window = { ...screen.size, scale: 3, fontScale: 1 };
  // The event wraps the state in the same `app_state` form that getCurrentAppState answers with.
  handset.listen<AppStateName>('App', 'state', (state) =>
    handset.emit('appStateDidChange', { app_state: state }),
  );
  // One answer for the questions on reduced motion and screen readers: they are off.
  const no = (tell: (is: boolean) => void) => handset.later(() => tell(false));
  return {
    modules: {
      PlatformConstants: constants({
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 86, patch: 3 },
        Version: phone.state.apiLevel,
        osVersion: phone.info().systemVersion,
        interfaceIdiom: 'phone',
      }),
      DeviceInfo: constants({ Dimensions: { window, screen: window } }),
      SourceCode: constants({
        scriptURL:
          os === 'ios' ? 'file:///Rivanta.app/main.jsbundle' : 'assets://index.android.bundle',
      }),
      I18nManager: constants({ isRTL: false }),
      AppState: {
        ...constants({ initialAppState: 'active' }),
        ...listeners,
        // The state is read when the delayed step runs, so a change in between is included.
        getCurrentAppState: (tell: (state: object) => void) =>
          handset.later(() => tell({ app_state: phone.state.appState })),
      },
      StatusBarManager: {
        ...constants({ HEIGHT: screen.insets.top }),
        ...listeners,
        ...idle('setStyle', 'setHidden', 'setColor', 'setTranslucent'),
        ...idle('setNetworkActivityIndicatorVisible'),
      },
      ExceptionsManager: {
        reportException: (error: { message: string; stack: Record<string, unknown>[] }) => {
          // Each place is written as line and column in the bundle. At most eight follow the
          // message, so a stack of 30 is cut to its first 8.
          const places = error.stack.map((at) => `bundle:${at.lineNumber}:${at.column}`);
          handset.complain([error.message, ...places.slice(0, 8)].join('\n'));
        },
      },
      NativeMicrotasksCxx: {
        // The app's function goes through `handset.enter` when its turn comes, not when it is
        // queued.
        queueMicrotask: (run: () => void) => queueMicrotask(() => handset.enter(run)),
      },
      NativeIdleCallbacksCxx: {
        // The time left stays at 50 however long the work takes, so work that loops until its time
        // is up runs to its end.
        requestIdleCallback: (run: (deadline: object) => void) =>
          handset.later(() => run({ didTimeout: false, timeRemaining: () => 50 })),
        ...idle('cancelIdleCallback'),
      },
      NativeDOMCxx: { ...screen.measuring, ...idle('getParentNode') },
      // Each flag keeps the value that the framework's script gives it.
      NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true, get: () => () => {} }),
      DeviceEventManager: {
        // A back press that the app leaves to the system sends it to the background without
        // closing it.
        invokeDefaultBackPressHandler: () => phone.set({ appState: 'background' }),
      },
      AccessibilityInfo: { isReduceMotionEnabled: no, isTouchExplorationEnabled: no },
      AccessibilityManager: { getCurrentReduceMotionState: no, getCurrentVoiceOverState: no },
      Appearance: { ...listeners, getColorScheme: () => 'light' },
      KeyboardObserver: listeners,
      SoundManager: idle('playTouchSound'),
      Vibration: idle('vibrate', 'vibrateByPattern', 'cancel'),
      BlobModule: { ...constants({}), ...idle('addNetworkingHandler', 'createFromParts') },
      DevSettings: {},
      FileReaderModule: {},
      ImageLoader: {},
      Networking: {},
      ToastAndroid: constants({}),
      WebSocketModule: {},
    },
  };
};
