import { useEffect, useRef, useState } from 'react';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Saves a form once at a time. It closes when the save answers true, unless it was left meanwhile; false is said, and
 * leaves it open. No answer means that the session is over.
 */
export function useSaving(close: () => void) {
  const form = useRef({ isOpen: true, isSaving: false });
  const [isSaving, setIsSaving] = useState(false);
  useEffect(() => {
    const own = form.current;
    own.isOpen = true;
    return () => void (own.isOpen = false);
  }, []);

  const leave = () => {
    if (form.current.isOpen) close();
    form.current.isOpen = false;
  };
  const save = async (send: () => Promise<boolean | undefined>) => {
    if (form.current.isSaving || !form.current.isOpen) return;
    form.current.isSaving = true;
    setIsSaving(true);
    const isSaved = await send().catch(() => false);
    form.current.isSaving = false;
    setIsSaving(false);
    if (isSaved === false) Toast.show(i18n.t('Failed'));
    else leave();
  };
  return { save, leave, isSaving };
}
