/*
 * Leads through the setting of the hands as a small state machine: `forward` and `backward` send
 * the watch its command and then change the step. The refs hold what running calls must see at
 * once: whether the page was left, and whether the hands are locked. Leaving and unmounting both
 * go through `end`, which asks for the lock, and `leave` then picks the next page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { ble } from '@/device/ble';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { useParams } from '@/screens/shared/useParams';
import { mayUseCamera } from '../Camera/mayUseCamera';
import { useClose } from '@/screens/shared/useClose';

export enum CalibrationStep {
  INIT = 0,
  MINUTE = 1,
  HOUR = 2,
  COMFIRM = 3,
}

const { INIT, MINUTE, HOUR, COMFIRM } = CalibrationStep;

export interface CalibrationParams {
  /** It ends the pairing of a watch, whose sync then begins. */
  isAfterConnecting: boolean;
  /**
   * Read only after pairing: true leads to `SettingDevice`, false to `Main`.
   */
  isSetting: boolean;
  syncCallback: () => void;
}

/** The steps by which a Halvo's hands are set, and the ways forward, back and out of them. */
export function useCalibration() {
  const dispatch = useDispatch<AppDispatch>();
  const close = useClose();
  const isFocused = useIsFocused();
  const { isAfterConnecting, isSetting, syncCallback } = useParams<'Calibration'>();
  const [step, setStep] = useState(INIT);
  const [autoAdjustMode, setAutoAdjustMode] = useState(false);
  const [isUpdated, setIsUpdated] = useState(false);
  const oneAtATime = useOneAtATime('watch');
  // A ref and not state, since a step that has waited must see the present value, not the one from
  // its render.
  const isLeft = useRef(false);
  const isLocked = useRef<Promise<boolean | undefined>>(Promise.resolve(true));

  // Marked as unlocked before the command goes out, so an unlock that fails is followed by a lock
  // too.
  const unlock = () => {
    isLocked.current = Promise.resolve(false);
    return ble.unlockTime();
  };
  // Each call waits for the one before and asks the watch only if that didn't end in a lock.
  const lock = () => {
    isLocked.current = isLocked.current.then((already) => already || ble.lockTime());
  };
  // A watch whose hands stay unlocked doesn't tell the time: one that refuses is asked once more.
  const end = () => {
    isLeft.current = true;
    lock();
    lock();
  };

  // The close button, a finished step and the update can all lead here; the first one counts.
  const leave = () => {
    if (isLeft.current) return;
    end();
    if (!isAfterConnecting) return close();
    syncCallback?.();
    if (!isSetting) dispatch(resetAction('Main'));
    else dispatch(navigateAction('SettingDevice', { params: { isFromSetting: true } }));
  };

  const onEnd = useEffectEvent(end);
  // On unmount `end` runs again, which covers ways out that pass `leave` by; a watch already
  // locked gets no further command.
  useEffect(() => {
    void whileLoading(ble.checkHalvoVersion).then((can) => setAutoAdjustMode(can === true));
    return () => onEnd();
  }, []);

  // The update page has its success to tell first.
  const onUpdated = useEffectEvent(leave);
  useEffect(() => {
    if (isUpdated && isFocused) onUpdated();
  }, [isUpdated, isFocused]);

  const adjustByItself = async () => {
    const result = await ble.autoCalibration();
    if (result !== AutoAdjustTimeResult.SWITCH_TO_MANUAL) return leave();
    // The page may have been left during the attempt; unlocking now would come after the last
    // lock.
    if (isLeft.current) return;
    await unlock();
    setStep(MINUTE);
  };

  const update = () => {
    // Called without an argument it counts as no success, and the page stays at its step.
    const afterUpdate = (hasSucceeded = false) => setIsUpdated(hasSucceeded);
    dispatch(navigateAction('Update', { params: { afterUpdate } }));
  };

  const forward = async () => {
    if (!(await mayUseCamera()) || isLeft.current) return;
    switch (step) {
      case INIT:
        return autoAdjustMode ? adjustByItself() : update();
      case MINUTE:
        await ble.adjustHour();
        return setStep(HOUR);
      case HOUR:
        lock();
        return setStep(COMFIRM);
      case COMFIRM:
        return leave();
    }
  };

  const backward = async () => {
    switch (step) {
      case INIT:
        return leave();
      case MINUTE:
        lock();
        return setStep(INIT);
      case HOUR:
        await ble.adjustMin();
        return setStep(MINUTE);
      case COMFIRM:
        // The way to this step locked the hands, so they are unlocked before the hour can be set
        // again.
        await unlock();
        if (!isLeft.current) await ble.adjustHour();
        return setStep(HOUR);
    }
  };

  return {
    step,
    leave,
    // Both buttons share one gate, while `leave` stands outside it and works during a running
    // step.
    confirm: () => oneAtATime(forward),
    back: () => oneAtATime(backward),
  };
}
