import { reached } from '../screen/Screen';
import type { ViewKind } from '../screen/View';
import { constants, idle, type StandIn } from '../StandIn';

/** The views of the framework and of the packages that navigation stands on. */
export const standIn: StandIn = ({ screen, global }) => {
  const frame = { x: 0, y: 0, ...screen.size };
  const { insets } = screen;
  const list: ViewKind = {
    command(view, name, [x, y], met) {
      if (name === 'scrollTo') screen.scrollTo(view, reached(met, { x: Number(x), y: Number(y) }));
      if (name === 'scrollToEnd') screen.scrollTo(view, { x: Infinity, y: Infinity });
    },
  };
  // What would run on the drawing thread doesn't run here.
  const nothing = (): object => new Proxy(new global.Object(), { get: answerNothing });
  const answerNothing = (target: object, name: string | symbol) =>
    name in target || typeof name === 'symbol' || name === 'then'
      ? Reflect.get(target, name)
      : () => undefined;
  return {
    views: {
      RCTScrollView: list,
      AndroidHorizontalScrollView: list,
      RNCSafeAreaProvider: {
        changed: (view, before) =>
          before ?? screen.send(view, 'topInsetsChange', { insets, frame }),
      },
    },
    modules: {
      RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame } }),
      RNSModule: {},
      RNGestureHandlerModule: {
        ...idle('createGestureHandler', 'attachGestureHandler', 'updateGestureHandler'),
        ...idle('dropGestureHandler', 'flushOperations', 'install'),
        ...idle('handleSetJSResponder', 'handleClearJSResponder'),
      },
      WorkletsModule: {
        installTurboModule: () =>
          (global.__workletsModuleProxy = new Proxy(
            {},
            // No shared value is ever changed over there, so each keeps the one that it began with.
            { get: (_, name) => (name === 'synchronizableGetBlocking' ? () => false : nothing) },
          )),
        ...idle('start'),
      },
      ReanimatedModule: {
        installTurboModule: () =>
          (global.__reanimatedModuleProxy = Object.assign(nothing(), {
            getStaticFeatureFlag: (name: string) => name === 'USE_SYNCHRONIZABLE_FOR_MUTABLES',
          })),
      },
    },
  };
};
