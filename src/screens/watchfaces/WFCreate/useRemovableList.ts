import { useState } from 'react';
import { i18n, useAlert } from '@/ui';

/** A row of faces that a long press puts into the mode in which a press removes one. */
export function useRemovableList() {
  const { alert } = useAlert();
  const [removeSwitch, setRemoveSwitch] = useState(false);
  return {
    removeSwitch,
    open: () => setRemoveSwitch(true),
    close: () => setRemoveSwitch(false),
    askToRemove: (onConfirm: () => void) =>
      alert({ labels: i18n.t('deleteWatchfaceTip'), confirm: true, cancel: true, onConfirm }),
  };
}

export type RemovableList = ReturnType<typeof useRemovableList>;
