import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { within } from '@/app/net/within';
import type { AppDispatch } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import type { ScaleResult } from '@/scale/services/link/ScaleManager';
import { themes } from '@/ui';
import { AlertProcessView, type AlertProcessViewProps } from '@/ui/alerts/AlertProcessView';
import { APVNavigationStyle } from '@/ui/alerts/APVNavigationStyle';
import { mayUseBluetooth, onScale } from '../onScale';
import { readNewestWeight, takeNewestWeight } from './takeNewestWeight';

/** The scale listens only for a short while after it was touched. */
const SERVICE_MS = 3000;

type Step = 'explaining' | 'running' | ScaleResult;

const explanation = () => [
  // The catalogues name a wider margin than the scale has.
  i18n.t('updateUserWeightInfo0').replace('3', '2').replace('6,5', '4,4').replace('6.5', '4.4'),
  ...[
    i18n.t('updateUserWeightInfo1'),
    `1. ${i18n.t('updateUserWeightInfo2')}`,
    `2. ${i18n.t('updateUserWeightInfo3')}`,
  ].map((value) => ({ value, styles: styles.step })),
];

/** The card that has the scale recognise the person again. Closed while that runs, it comes back with the result. */
export function useRecognition(): [card: ReactNode, open: () => void] {
  const dispatch = useDispatch<AppDispatch>();
  const [step, setStep] = useState<Step>();
  const [reading, setReading] = useState<Promise<number | void>>(Promise.resolve());
  const close = () => setStep(undefined);

  async function open() {
    if (!(await mayUseBluetooth())) return;
    setReading(dispatch(readNewestWeight()).catch(noop));
    setStep('explaining');
  }

  async function run() {
    if (!(await mayUseBluetooth())) return;
    setStep('running');
    const weight = await within(SERVICE_MS, reading, undefined);
    // The profile's may be that of long ago, for which the scale would look from now on.
    if (weight === undefined) return setStep({ success: false, message: i18n.t('outLineAlert') });
    dispatch(takeNewestWeight(weight));
    setStep(await onScale('updateUserWeight'));
  }

  const cardAt = (at: Step): AlertProcessViewProps =>
    typeof at === 'string'
      ? {
          contents: explanation(),
          navigationStyle: APVNavigationStyle.BOTH,
          isShowActivityIndicator: at === 'running',
          onConfirm: () => void run(),
        }
      : {
          contents: [{ value: i18n.t('user_recognition'), styles: styles.title }, at.message],
          navigationStyle: APVNavigationStyle.CONFIRM,
          isShowWarning: !at.success,
          onConfirm: close,
        };

  return [step && <AlertProcessView {...cardAt(step)} onCancel={close} />, () => void open()];
}

const styles = StyleSheet.create({
  step: { textAlign: 'left' },
  title: { ...themes.face.Bold, fontSize: 17 },
});
