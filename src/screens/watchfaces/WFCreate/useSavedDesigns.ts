import { useState } from 'react';
import { WatchfaceORM } from '@/app/db/accessors/WatchfaceORM';
import { getWatchlist, MAX_DESIGNS, type SavedDesign } from '@/services/faces/design/savedDesigns';
import { i18n, Toast, useAlert } from '@/ui';

/** The account's designs for the watch, oldest first, and the ways to change them. */
export function useSavedDesigns(deviceType: string) {
  const { alert } = useAlert();
  const [watchlist, setWatchlist] = useState<readonly SavedDesign[]>(
    () => getWatchlist(deviceType).rows,
  );

  /** Answers whether the design is gone. */
  function remove({ id }: SavedDesign): boolean {
    try {
      WatchfaceORM.deleteByWatchId(id);
    } catch {
      Toast.show(i18n.t('setupFail'));
      return false;
    }
    setWatchlist((list) => list.filter((design) => design.id !== id));
    return true;
  }

  /** Keeps a new design and calls `done`. In a full list it takes the oldest one's place, if the person agrees. */
  function add(record: SavedDesign, done: () => void): void {
    const { rows } = getWatchlist(deviceType);
    const oldest = rows.length >= MAX_DESIGNS ? rows[0] : undefined;
    const keep = () => {
      try {
        WatchfaceORM.insertWatch(record);
      } catch {
        return Toast.show(i18n.t('errorSave'));
      }
      setWatchlist([...rows, record]);
      if (oldest) remove(oldest);
      done();
    };
    if (!oldest) return keep();
    alert({ labels: i18n.t('tenWatchTip'), confirm: true, cancel: true, onConfirm: keep });
  }

  return { watchlist, add, remove };
}
