/*
 * Holds the state behind the watch-button page: the functions on offer, the one each slot has now,
 * and the edit in progress. On mount it reads the offer and the remembered press, then asks the
 * watch for its values. Reading and confirming both run through showAfter, which takes the outcome
 * from the store and not from the call's result. Choices on the wheel stay local until confirm
 * sends them.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  CustomWatchButtonWhichOne as Slot,
  type CustomWatchButton,
} from '@/app/config/watchButtons';
import { AppConfig } from '@/app/store/AppConfig';
import { stateStore } from '@/app/store/stateStore';
import { holdDuring } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui';

const INFO_KEY = 'CustomWatchButtonsInfo';

export const isOneTouch = (slot: Slot) => slot === Slot.OTS_SHORT || slot === Slot.OTS_LONG;

/**
 * Not awaited, and a failed write is ignored; the press then just isn't remembered for the next
 * visit.
 */
const keepPress = (OtsOptionValue: Slot) =>
  void AppConfig.saveValue(INFO_KEY, { OtsOptionValue }).catch(noop);

async function keptPress(): Promise<Slot> {
  const info = await AppConfig.getValue<{ OtsOptionValue?: Slot } | null>(INFO_KEY, null);
  if (!info) keepPress(Slot.OTS_SHORT);
  // Anything but a stored long press counts as short.
  return info?.OtsOptionValue === Slot.OTS_LONG ? Slot.OTS_LONG : Slot.OTS_SHORT;
}

/**
 * The awaits run in turn, so the watch gets its second question after answering the first.
 */
const readOffer = async () => ({
  short: (await ble.getCustomWatchButtonsType(false)) ?? [],
  long: (await ble.getCustomWatchButtonsType(true)) ?? [],
  press: await keptPress(),
});

/** The functions of a watch's buttons, and the one that is being chosen. Gives up when the watch doesn't tell them. */
export function useWatchButtons(giveUp: () => void) {
  const [lists, setLists] = useState<Record<'short' | 'long', CustomWatchButton[]>>();
  const [values, setValues] = useState<number[]>();
  /** The press of the one-touch button that its marker stands for. */
  const [shownPress, setShownPress] = useState(Slot.OTS_SHORT);
  const [edited, setEdited] = useState<{ slot: Slot; choice: CustomWatchButton }>();
  const [isLoading, setIsLoading] = useState(false);
  const isLeft = useRef(false);

  const choicesOf = (slot: Slot) => lists?.[slot === Slot.OTS_LONG ? 'long' : 'short'] ?? [];
  // Slots serve as indexes into values. A value that isn't on offer falls back to the first
  // choice; before values arrive the result is undefined.
  const functionOf = (slot: Slot) =>
    values && (choicesOf(slot).find(({ value }) => value === values[slot]) ?? choicesOf(slot)[0]);

  const fail = () => {
    // A late failure after leaving must neither show a message nor close whatever page is open by
    // then.
    if (isLeft.current) return;
    Toast.show(i18n.t('setupFail'));
    giveUp();
  };
  /** Both of the watch's calls end with all four functions in the store. */
  const showAfter = (call: () => Promise<unknown>) => {
    const cover = () => {
      setIsLoading(true);
      return () => setIsLoading(false);
    };
    const show = async () => {
      await call();
      const stored = stateStore.getState().local.customWatchButtonsValue;
      // A list of one entry or none counts as no answer from the watch.
      if (!Array.isArray(stored) || stored.length <= 1) return fail();
      setValues(stored);
      setEdited(undefined);
    };
    return holdDuring(show, cover);
  };

  const onOpen = useEffectEvent(({ press, ...offered }: Awaited<ReturnType<typeof readOffer>>) => {
    setShownPress(press);
    setLists(offered);
    if (offered.short.length === 0) fail();
    else void showAfter(ble.getCustomWatchButtons);
  });
  useEffect(() => {
    void readOffer().then((offer) => onOpen(offer));
    return () => {
      isLeft.current = true;
    };
  }, []);

  return {
    isLoading,
    shownPress,
    edited,
    choicesOf,
    functionOf,
    edit: (slot: Slot) => {
      const choice = functionOf(slot);
      // Until the values are known, pressing a marker does nothing.
      if (!choice) return;
      setEdited({ slot, choice });
      if (!isOneTouch(slot)) return;
      setShownPress(slot);
      keepPress(slot);
    },
    // A wheel event that comes after cancel finds no edit and doesn't reopen one.
    choose: (choice: CustomWatchButton) => setEdited((before) => before && { ...before, choice }),
    confirm: () => {
      if (edited) void showAfter(() => ble.setCustomWatchButtons(edited.slot, edited.choice.value));
    },
    cancel: () => setEdited(undefined),
  };
}
