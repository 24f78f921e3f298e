import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { WatchSettingChange, WatchSettings } from '@/app/store/types/cache';

/** Puts what the watch told or took into the record that the settings pages show. */
export function storeSetting<Name extends keyof WatchSettings>(
  type: Name,
  value: Partial<WatchSettings[Name]>,
): void {
  stateStore.dispatch(AppActions.cacheWatchSetting({ type, value } as WatchSettingChange));
}
