import type { WidgetName, WidgetPosition } from '@/app/config/faceWidgets';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { ParamsOf } from '@/app/navigation/routes';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type {
  Background,
  Point,
  Slot,
  WatchfaceConfig,
  WatchFaceDesign,
} from '@/app/store/types/watchface';
import { Structs, ZONE_RESERVED_SLOTS } from './structures';
import { isChosen } from './transform';

const { cacheWatchface: edit, watchfaceConfig: setFlags } = AppActions;

export const defaultWatchfaceConfig: Required<WatchfaceConfig> = {
  struct: false,
  cal: false,
  battery: false,
  hand: false,
  dial: false,
  hrate: false,
  step: false,
  distance: false,
  weather: false,
  date: false,
  zone: false,
  minute: false,
  canTap: false,
  temp: null,
};

/** The flags of an editor that begins with the design. */
function flagsOf({ hand, dial, zoneTime, tapHeres }: WatchFaceDesign): WatchfaceConfig {
  const flags = { ...defaultWatchfaceConfig, hand: isChosen(hand), dial: isChosen(dial) };
  for (const slot of tapHeres ?? []) if (slot) flags[slot.name] = true;
  return { ...flags, zone: !!zoneTime, struct: !!tapHeres };
}

/** The change of flags after which nothing waits for its place. */
const endOfWait = ({ temp }: WatchfaceConfig): WatchfaceConfig => ({
  ...(temp && { [temp.name]: false }),
  canTap: false,
  temp: null,
});

export const setWatchfaceShowImg =
  (background: Background): StoreOperation =>
  (dispatch) =>
    void dispatch(AppActions.cacheWatchfaceShow({ background }));

/** Makes the edited design the shown one. */
export const replaceWatchfaceShow = (): StoreOperation => (dispatch, getState) =>
  void dispatch(AppActions.replaceCacheWatchfaceShow(getState().cache.watchface));

export const clearWatchfaceShow = (): StoreOperation => (dispatch) =>
  void dispatch(AppActions.replaceCacheWatchfaceShow({}));

/** Has the editor begin with the shown design. */
export const resetWatchface = (): StoreOperation => (dispatch, getState) => {
  const shown = getState().cache.watchface$1;
  dispatch(AppActions.replaceCacheWatchface(shown));
  dispatch(AppActions.replaceWatchfaceConfig(flagsOf(shown)));
};

/** Gives the design a dial or hands, which need no place. */
export const directlySet =
  (name: 'dial' | 'hand', position = 0): StoreOperation =>
  (dispatch) => {
    dispatch(edit({ [name]: position }));
    dispatch(setFlags({ [name]: true }));
  };

/** Has the dial or the hands chosen from a page of pictures. */
export const chooseByPage =
  (option: { name: 'dial' | 'hand' } & ParamsOf<'WFChoose'>): StoreOperation =>
  (dispatch) => {
    const callback = (position: number) => dispatch(directlySet(option.name, position));
    dispatch(navigateAction('WFChoose', { params: { ...option, callback } }));
  };

/** Takes a structure, or has a widget wait for its place. What waited before is dropped. */
export const createPressAction =
  (name: WidgetName, type: number): StoreOperation =>
  (dispatch, getState) => {
    const flags = { ...endOfWait(getState().cache.watchfaceConfig), [name]: true };
    if (name === 'struct')
      dispatch(edit({ struct: type, tapHeres: Array.from({ length: Structs[type]?.len ?? 1 }) }));
    else if (name !== 'hand' && name !== 'dial')
      Object.assign(flags, { canTap: name !== 'zone', temp: { name, type } });
    dispatch(setFlags(flags));
  };

/** Puts the waiting widget into the slot. */
export const createTapAction =
  (slot: number, point: Point): StoreOperation =>
  (dispatch, getState) => {
    const { watchface, watchfaceConfig } = getState().cache;
    const { temp } = watchfaceConfig;
    if (!temp || temp.name === 'zone') return;
    const tapHeres = [...(watchface.tapHeres ?? [])];
    tapHeres[slot] = { name: temp.name, type: temp.type, point };
    dispatch(edit({ tapHeres }));
    dispatch(setFlags({ canTap: false, temp: null }));
  };

/** Takes a widget out of the design, or ends its wait. With the structure goes all that lies in it. */
export const createDisabledAction =
  (name: WidgetName): StoreOperation =>
  (dispatch, getState) => {
    const { watchface, watchfaceConfig } = getState().cache;
    if (name === 'struct') {
      const { background, dial, hand } = watchface;
      dispatch(setFlags(flagsOf({ dial, hand })));
      dispatch(AppActions.replaceCacheWatchface({ background, dial, hand, struct: -1 }));
    } else if (name === 'dial' || name === 'hand') {
      dispatch(setFlags({ [name]: false }));
      dispatch(edit({ [name]: undefined }));
    } else {
      const isFreed = (slot: Slot) => (name === 'zone' ? slot === null : slot?.name === name);
      const tapHeres = watchface.tapHeres?.map((slot) => (isFreed(slot) ? undefined : slot));
      dispatch(edit({ tapHeres, ...(name === 'zone' && { zoneTime: undefined }) }));
      dispatch(setFlags({ ...endOfWait(watchfaceConfig), [name]: false }));
    }
  };

const slotsOfSide = ({ struct = -1 }: WatchFaceDesign, side: number): readonly number[] =>
  ZONE_RESERVED_SLOTS[struct]?.[side] ?? [];

/** Gives the waiting home time zone a side, unless a widget lies there. */
export const activeZoneTime =
  (side: WidgetPosition, onBlocked: () => void): StoreOperation =>
  (dispatch, getState) => {
    const { watchface } = getState().cache;
    if (slotsOfSide(watchface, side).some((slot) => watchface.tapHeres?.[slot])) return onBlocked();
    dispatch(setFlags({ temp: { name: 'zone', type: side, color: '#000000' } }));
  };

/** Gives the waiting home time zone its colour, with which it is part of the design and takes the slots of its side. */
export const setZoneTime =
  (color: string): StoreOperation =>
  (dispatch, getState) => {
    const { watchface, watchfaceConfig } = getState().cache;
    const { temp } = watchfaceConfig;
    if (temp?.name !== 'zone') return;
    const taken = slotsOfSide(watchface, temp.type);
    const tapHeres = watchface.tapHeres?.map((slot, at) => (taken.includes(at) ? null : slot));
    dispatch(edit({ tapHeres, zoneTime: { name: 'zone', type: temp.type, color } }));
    dispatch(setFlags({ temp: null }));
  };
