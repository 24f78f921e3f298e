import { credentials } from '@/app/store/credentials';
import { refreshHomeUI } from '../home/refreshHomeUI';
import { TypesReloadHelper } from '../home/TypesReloadHelper';
import { requestHistoryData, uploadHistories, uploadOthers } from './requestHistoryData';

/**
 * Shows what the service knows, and sends what waits for it. Without a watch it takes no turn below: one that links
 * meanwhile would go unread.
 */
export async function syncWithService(): Promise<void> {
  uploadOthers();
  await refreshHomeUI();
  uploadHistories();
}

/** The session whose refresh runs. */
let refreshing: number | undefined;

/** One at a time: whoever asks meanwhile is served by the refresh that runs, unless that is for the person before. */
async function refresh(work: () => Promise<void>): Promise<void> {
  const { session } = credentials;
  if (refreshing === session) return;
  refreshing = session;
  try {
    TypesReloadHelper.toBegin();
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
  refreshUI: (): Promise<void> => refresh(syncWithService),

  refreshUIWithGetHistory: (): Promise<void> =>
    refresh(async () => {
      uploadOthers();
      await Promise.all(requestHistoryData());
      await refreshHomeUI();
    }),
};
