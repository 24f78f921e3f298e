/*
 * Keeps the row of thumbnails in the store, `savedInWatchList`, in the order of the faces.
 * `getThumbnails` reads it anew from the repository, which must have been opened before;
 * `deletedSavedInWatchFace` just takes one position out of the row and touches neither files nor
 * watch.
 */
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { isCK3AndHalvo } from '@/device/products';
import { WatchFaceUtil } from './WatchFaceUtil';

/** Reads the thumbnails of the open repository into the store. */
export const getThumbnails = () =>
  inSession(async (dispatch, getState) => {
    if (!isCK3AndHalvo(getState().local.device.type)) return;
    const thumbnails: string[] = [];
    // The count is read again on each turn, since the list may change during a wait.
    for (let index = 0; index < WatchFaceUtil.getCount(); index++)
      thumbnails.push((await WatchFaceUtil.getThumbnail(index)) ?? '');
    dispatch(AppActions.replaceSavedInWactchList(thumbnails));
  });

export const deletedSavedInWatchFace =
  (position: number): StoreOperation =>
  (dispatch, getState) => {
    const others = getState().local.savedInWatchList.filter((_, index) => index !== position);
    dispatch(AppActions.replaceSavedInWactchList(others));
  };
