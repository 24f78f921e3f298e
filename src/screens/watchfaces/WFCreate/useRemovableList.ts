import { useState } from 'react';
import { chokeFn } from '@/app/utils/wrappers/chokeFn';
import { i18n, useAlert } from '@/ui';

/** A row of faces that a long press puts into the mode in which a press removes one. */
export function useRemovableList() {
  const { alert } = useAlert();
  const [removeSwitch, setRemoveSwitch] = useState(false);
  const [throttled] = useState(() => chokeFn(300));
  return {
    removeSwitch,
    open: () => setRemoveSwitch(true),
    close: () => setRemoveSwitch(false),
    askToRemove: (onConfirm: () => void) =>
      throttled(() =>
        alert({ labels: i18n.t('deleteWatchfaceTip'), confirm: true, cancel: true, onConfirm }),
      ),
  };
}

export type RemovableList = ReturnType<typeof useRemovableList>;
