import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FileLogger } from '@/app/log/FileLogger';
import { holdDuring } from '@/app/store/whileLoading';
import { uuid } from '@/app/utils/numbers/random';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui';

export type PresetAnswerList = { id: string; answerText: string }[];

const entryOf = (answerText: string) => ({ id: uuid(), answerText });

async function guarded(name: string, step: () => Promise<void>): Promise<void> {
  if (!ble.isConnected()) return Toast.show(i18n.t('errorNoLink'));
  try {
    await step();
  } catch (failure) {
    Toast.show(i18n.t('errorAnswers'));
    FileLogger.log(`${name}[error]`, failure instanceof Error ? failure.message : failure);
  }
}

/** The answers on the watch, in its order. The list changes once the watch has. */
export function usePresetAnswers() {
  const [answers, setAnswers] = useState<PresetAnswerList>([]);
  /** The first reading has ended, well or badly, or holds the screen no longer. */
  const [isAsked, setIsAsked] = useState(false);
  /** The watch deletes by position, which only a list that came from it gives rightly. */
  const isRead = useRef(false);

  const read = () =>
    guarded('getDefaultSms', async () => {
      const texts = await ble.getDefaultSms();
      if (!Array.isArray(texts)) return;
      isRead.current = true;
      setAnswers(texts.map(entryOf));
    });

  const onOpen = useEffectEvent(read);
  useEffect(() => {
    const hold = () => () => setIsAsked(true);
    void holdDuring(() => onOpen(), hold);
  }, []);

  const add = (text: string) =>
    guarded('addDefaultSms', async () => {
      await ble.addDefaultSms(text);
      if (isRead.current) setAnswers((list) => [...list, entryOf(text)]);
      else await read();
    });

  const remove = (index: number) =>
    guarded('deleteDefaultSms', async () => {
      await ble.deleteDefaultSms(index + 1);
      setAnswers((list) => list.filter((_, position) => position !== index));
    });

  return { answers, isAsked, add, remove };
}
