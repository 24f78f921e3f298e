import { WearableEvent } from '@/device/link/WearableEvent';
import { TransferSilence, UPDATE_STATE, type UpdateView } from '../firmware/updateState';
import { OryneOtaManager } from './OryneOtaManager';

const { UPDATING, SUCCESS, FAILED } = UPDATE_STATE;

/** Brings the package to the earbud whose turn it is. Answers how to leave: nothing more is begun or told then. */
export function updateEarbud(
  show: (change: Partial<UpdateView>) => void,
  onRightsTurn: () => void,
): () => void {
  const manager = OryneOtaManager.manager();
  const { side } = manager;
  const work = new AbortController();
  let hasLeft = false;
  let hasResult = false;

  const stop = () => {
    work.abort();
    silence.end();
    bluetooth.remove();
  };
  const fail = () => {
    if (work.signal.aborted) return;
    stop();
    show({ updateState: FAILED });
  };
  const tell = (change: Partial<UpdateView>) => {
    if (!work.signal.aborted) show(change);
  };
  const silence = new TransferSilence(fail, () => tell({ isSilent: true }));
  const bluetooth = WearableEvent.addListener('BluetoothStateEvent', (isOn) => {
    if (!isOn) fail();
  });

  // The earbud's own word counts also after the app had given it up.
  const end = async (isInstalled: boolean) => {
    if (hasLeft || hasResult) return;
    hasResult = true;
    if (!isInstalled) return fail();
    tell({ updateProgress: { progress: 100, total: 100 }, isSilent: false });
    stop();
    await manager.endFota();
    if (hasLeft) return;
    if (side === 'left') onRightsTurn();
    else show({ updateState: SUCCESS });
  };

  const begin = async () => {
    if (side === 'left')
      await manager.downloadPackage((downloadProgress) => tell({ downloadProgress }), work.signal);
    if (work.signal.aborted || !silence.begin()) return;
    tell({ updateState: UPDATING });
    await manager.gotoFota(
      (isInstalled) => void end(isInstalled),
      (updateProgress) => {
        silence.hear();
        tell({ updateProgress, isSilent: false });
      },
    );
  };
  begin().catch(fail);

  return () => {
    hasLeft = true;
    stop();
  };
}
