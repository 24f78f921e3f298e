import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { Toast } from '@/ui';

const WINDOW_MS = 5000;

const changeServerSet = (): StoreOperation => (dispatch, getState) => {
  const next = getState().local.env ? 'development' : 'production';
  Toast.show(`switch to the ${next} environment`);
  dispatch(AppActions.env());
  FileLogger.setEnable(true).catch(() => {});
  AppConfig.setEnableFileLog(true).catch(() => {});
};

/** For whoever tests the service: the ninth tap within five seconds changes to the other servers. */
export function useServerSetSwitch(): () => void {
  const dispatch = useDispatch<AppDispatch>();
  const taps = useRef({ count: 0, until: 0 });
  return () => {
    const now = Date.now();
    const open = now < taps.current.until;
    const { count, until } = open ? taps.current : { count: 1, until: now + WINDOW_MS };
    taps.current = { count: count + 1, until };
    if (taps.current.count < 10) return;
    taps.current = { count: 0, until: 0 };
    dispatch(changeServerSet());
  };
}
