import { refreshHomeUI } from '../home/refreshHomeUI';
import { TypesReloadHelper } from '../home/TypesReloadHelper';
import { requestHistoryData, uploadHistories, uploadOthers } from './requestHistoryData';

let isRefreshing = false;

/** One at a time: whoever asks meanwhile is served by the refresh that runs. */
async function refresh(work: () => Promise<void>): Promise<void> {
  if (isRefreshing) return;
  isRefreshing = true;
  try {
    TypesReloadHelper.toBegin();
    uploadOthers();
    await work();
  } catch {
    // The home screen keeps its values.
  } finally {
    TypesReloadHelper.forceToStop();
    isRefreshing = false;
  }
}

/** How a sync ends: with the home screen's new values. */
export const RefreshUIActions = {
  refreshUI: (): Promise<void> =>
    refresh(async () => {
      await refreshHomeUI(false, false);
      uploadHistories();
    }),

  refreshUIWithGetHistory: (): Promise<void> =>
    refresh(async () => {
      await Promise.all(requestHistoryData());
      await refreshHomeUI();
    }),
};
