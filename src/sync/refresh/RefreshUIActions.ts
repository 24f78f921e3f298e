import { credentials } from '@/app/store/credentials';
import { refreshHomeUI } from '../home/refreshHomeUI';
import { TypesReloadHelper } from '../home/TypesReloadHelper';
import { requestHistoryData, uploadHistories, uploadOthers } from './requestHistoryData';

/** The session whose refresh runs. */
let refreshing: number | undefined;

/** One at a time: whoever asks meanwhile is served by the refresh that runs, unless that is for the person before. */
async function refresh(work: () => Promise<void>): Promise<void> {
  const { session } = credentials;
  if (refreshing === session) return;
  refreshing = session;
  try {
    TypesReloadHelper.toBegin();
    uploadOthers();
    await work();
  } catch {
    // The home screen keeps its values.
  } finally {
    if (refreshing === session) {
      TypesReloadHelper.forceToStop();
      refreshing = undefined;
    }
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
