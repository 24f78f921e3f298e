import { useState, type ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { appEvents } from '@/app/events/appEvents';
import { resetAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import type { ScaleResult } from '@/scale/services/link/ScaleManager';
import { currentMac } from '@/scale/services/state/aboutScale';
import { clearTarvelInfos } from '@/scale/services/state/writers';
import { AlertProcessView, type AlertProcessViewProps } from '@/ui/alerts/AlertProcessView';
import { APVNavigationStyle } from '@/ui/alerts/APVNavigationStyle';
import { mayUseBluetooth, onScale } from '../onScale';
import { OverAll } from '../pieces';

type Step = 'warning' | 'waking' | 'running' | ScaleResult;

const { BOTH, CANCEL, CONFIRM } = APVNavigationStyle;

/** The list of scales reads them again, whatever page is shown by then. */
const reset: StoreOperation<Promise<ScaleResult>> = async (dispatch, getState) => {
  const mac = currentMac(getState());
  const result = await onScale('reset');
  if (!result.success) return result;
  if (currentMac(getState()) === mac) dispatch(clearTarvelInfos());
  appEvents.emit('profileRemoved');
  return result;
};

/** The card that leads through a factory reset. Closing it doesn't stop one that runs, whose result opens it again. */
export function useReset(): [card: ReactNode, open: () => void] {
  const dispatch = useDispatch<AppDispatch>();
  const [step, setStep] = useState<Step>();
  const close = () => setStep(undefined);

  async function open() {
    if (await mayUseBluetooth()) setStep('warning');
  }

  async function run() {
    if (!(await mayUseBluetooth())) return;
    setStep('running');
    setStep(await dispatch(reset));
  }

  function finish() {
    close();
    dispatch(resetAction('IoTMain'));
  }

  function cardAt(at: Step): AlertProcessViewProps {
    const waking = [i18n.t('tarvelReset2'), i18n.t('tarvelReset3')];
    if (at === 'warning') {
      const contents = [i18n.t('tarvelReset0'), i18n.t('tarvelReset1')];
      return { contents, navigationStyle: BOTH, onConfirm: () => setStep('waking') };
    }
    if (at === 'waking')
      return { contents: waking, navigationStyle: BOTH, onConfirm: () => void run() };
    if (at === 'running')
      return { contents: waking, navigationStyle: CANCEL, isShowActivityIndicator: true };
    if (!at.success)
      return {
        contents: [at.message],
        navigationStyle: CONFIRM,
        isShowWarning: true,
        onConfirm: close,
      };
    const contents = [i18n.t('tarvelReset4'), i18n.t('tarvelReset5')];
    return { contents, navigationStyle: CONFIRM, onConfirm: finish };
  }

  const card = step && (
    <OverAll>
      <AlertProcessView {...cardAt(step)} onCancel={close} />
    </OverAll>
  );
  return [card, () => void open()];
}
