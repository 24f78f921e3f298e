import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { whileLoading } from '@/app/store/whileLoading';
import { isConnected, isSupportProtocol } from './linkState';

/**
 * Lets calls through only while a device is connected that lists the protocol. A refused call answers the fallback, which
 * is nothing unless given. With `loading`, the screen is blocked while the call runs, or the given counter raised.
 */
export function canActive<Args extends unknown[], Answer, Fallback = undefined>(
  operation: (...args: Args) => Answer | Promise<Answer>,
  protocol?: string,
  loading: boolean | typeof AppActions.loading = false,
  fallback?: Fallback,
): (...args: Args) => Promise<Answer | Fallback> {
  return async (...args) => {
    if (!isConnected()) {
      FileLogger.log('=== Smartwatches: Unconnected Device ===');
      stateStore.dispatch(AppActions.manualSync(false));
      return fallback as Fallback;
    }
    if (protocol && !isSupportProtocol(protocol)) {
      FileLogger.log(`=== device not support ${protocol}  ===`);
      return fallback as Fallback;
    }
    if (!loading) return operation(...args);
    const counter = loading === true ? undefined : loading;
    return whileLoading(() => operation(...args), { counter });
  };
}
