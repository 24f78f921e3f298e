import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FileLogger } from '@/app/log/FileLogger';
import { holdDuring } from '@/app/store/whileLoading';
import { uuid } from '@/app/utils/numbers/random';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui';

export interface PresetAnswer {
  id: string;
  answerText: string;
}
type PresetAnswerList = PresetAnswer[];

const entryOf = (answerText: string): PresetAnswer => ({ id: uuid(), answerText });

async function guarded(name: string, step: () => Promise<unknown>): Promise<void> {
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
  /** What the watch holds; nothing after a failure, as it may have taken the change. */
  const held = useRef<PresetAnswerList>(undefined);

  const show = async (): Promise<PresetAnswerList> => {
    held.current ??= (await ble.getDefaultSms())?.map(entryOf);
    if (held.current) setAnswers(held.current);
    return held.current ?? [];
  };

  /** Sends a change that leaves the watch with that list. */
  const change = async (send: () => Promise<unknown>, after?: PresetAnswerList) => {
    held.current = undefined;
    try {
      await send();
      held.current = after;
    } finally {
      await show();
    }
  };

  const onOpen = useEffectEvent(() => guarded('getDefaultSms', show));
  useEffect(() => {
    const hold = () => () => setIsAsked(true);
    void holdDuring(() => onOpen(), hold);
  }, []);

  const add = (text: string) =>
    guarded('addDefaultSms', () =>
      change(() => ble.addDefaultSms(text), held.current && [...held.current, entryOf(text)]),
    );

  /** The watch deletes by position, which only its present list gives rightly. */
  const remove = (answer: PresetAnswer) =>
    guarded('deleteDefaultSms', async () => {
      const list = await show();
      const same = list.find(({ answerText }) => answerText === answer.answerText);
      const wanted = list.includes(answer) ? answer : same;
      if (!wanted) return;
      const others = list.filter((each) => each !== wanted);
      await change(() => ble.deleteDefaultSms(list.indexOf(wanted) + 1), others);
    });

  return { answers, isAsked, add, remove };
}
