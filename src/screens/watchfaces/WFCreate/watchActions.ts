/*
 * Sends a design to the watch and removes a face from it, as operations for the store. Sending
 * checks the link and the product, then asks the person; a Corvik3 has a path of its own, on which
 * a face that the watch already lists is chosen by number instead of sent again. Transfers and
 * removals share a wrapper that shows the loading state, holds the back key and turns a failure
 * into a toast. As the wrapper catches the error, callers don't learn of it from the promise.
 */
import { FileLogger } from '@/app/log/FileLogger';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WatchFaceDesign } from '@/app/store/types/watchface';
import { holdDuring, whileLoading } from '@/app/store/whileLoading';
import { ble } from '@/device/ble';
import { isConnected } from '@/device/linkState';
import { isCK3AndHalvo, isOnlyCorvik3 } from '@/device/products';
import { onBackKey } from '@/platform/backKey';
import type { SavedDesign } from '@/services/faces/design/savedDesigns';
import { transform } from '@/services/faces/design/transform';
import { faceIdOf } from '@/services/faces/repository/Corvik3WatchFaceImpl';
import {
  deletedSavedInWatchFace,
  getThumbnails,
} from '@/services/faces/repository/thumbnailActions';
import { WatchFaceUtil } from '@/services/faces/repository/WatchFaceUtil';
import { ck3FaceNum } from '@/sync/constants/models';
import { i18n, Toast } from '@/ui';
import { alertOperations } from '@/ui/alerts/alertState';

type Operation = StoreOperation<Promise<void>>;

/** A Corvik3 takes so long for a face. */
const LONGEST_TRANSFER_MS = 5 * 60_000;

/** Work with the watch that must not be left: the back key is blocked with the screen. */
const undisturbed =
  (work: Operation, textOf: (failure: Error) => string, longest?: number): Operation =>
  (dispatch) => {
    // The failure is caught inside `run`, so the two wrappers around it see work that has ended
    // normally.
    const run = () => dispatch(work).catch((failure: Error) => Toast.show(textOf(failure)));
    const holdBackKey = () => onBackKey(() => true);
    // Both wrappers get the same limit. A removal gives none, which leaves `longest` undefined for
    // both.
    return whileLoading(() => holdDuring(run, holdBackKey, { longest }), { longest });
  };

const transfer = (design: SavedDesign, textOf: (failure: Error) => string): Operation =>
  undisturbed(
    async (dispatch) => {
      const { content, deviceType, watchChassisImg, watchfaceImg, createTime } = design;
      // Parsing happens inside the wrapped work, so content that isn't valid JSON ends in the
      // toast like any other failure.
      const widgets = transform(JSON.parse(content) as WatchFaceDesign, deviceType);
      // The thumbnails are fetched again when the watch has taken the face; a falsy answer leaves
      // the row as it is.
      if (await WatchFaceUtil.setWatchFace(watchChassisImg, widgets, watchfaceImg, createTime))
        await dispatch(getThumbnails());
    },
    textOf,
    LONGEST_TRANSFER_MS,
  );

/** Settles when the card is gone, however it went. */
const ask = (labels: readonly string[], onConfirm: () => void) =>
  new Promise<void>((onClose) =>
    alertOperations.alert({ labels, confirm: true, cancel: true, onConfirm, onClose }),
  );

interface Sender {
  /** Whether the page is still in front. */
  isShown: () => boolean;
  /** A transfer begins that may take minutes. */
  onLongTransfer: () => void;
}

const sendToCorvik3 =
  (design: SavedDesign, { isShown, onLongTransfer }: Sender): Operation =>
  async (dispatch) => {
    let ids: unknown[];
    try {
      // The list must come before the question, as the answer to it depends on whether the face is
      // already there. If the list can't be read, the operation ends here without a question.
      ids = await whileLoading<unknown[]>(() => WatchFaceUtil.getWatchFaceList());
    } catch {
      return;
    }
    FileLogger.log('ck3 sendToWatch[reallist]', ids);
    // Reading the list takes time, and the person may have left: the question would then appear
    // over another page.
    if (!isShown()) return;
    const labels = i18n.t('sendWatchToDeviceTip').map((line) => line.replace('Halvo', 'Corvik3'));
    await ask(labels, () => {
      const id = faceIdOf(design.createTime);
      FileLogger.log('ck3 sendToWatch[current_uid]', id);
      // The number follows from the place in the list: an id at index 2 gives `ck3FaceNum + 3`.
      // The list must therefore keep the watch's order.
      if (ids.includes(id)) {
        // The watch counts its custom faces on from its presets.
        const number = ck3FaceNum + ids.indexOf(id) + 1;
        FileLogger.log('ck3 sendToWatch[setWatchfaceConfig id]', number);
        void ble.setWatchfaceConfig(number);
      } else {
        onLongTransfer();
        // Not awaited, so `ask` isn't held up by the transfer. Here the toast shows the error's
        // own message, where other watches get a fixed text.
        void dispatch(transfer(design, ({ message }) => message));
      }
    });
  };

/** Asks whether to send the design, and does. It settles with the question's end, not with the transfer's. */
export const sendToWatch =
  (design: SavedDesign, sender: Sender): Operation =>
  async (dispatch, getState) => {
    const { type } = getState().local.device;
    if (!isConnected()) return Toast.show(i18n.t('noConnected'));
    if (!isCK3AndHalvo(type)) return Toast.show(i18n.t('notSupport'));
    // The wider product test above has to come first: this one only picks, from the watches that
    // passed, those that need the list.
    if (isOnlyCorvik3(type)) return dispatch(sendToCorvik3(design, sender));
    await ask(
      i18n.t('sendWatchToDeviceTip'),
      () => void dispatch(transfer(design, () => i18n.t('errorSendFace'))),
    );
  };

/**
 * `position` is the index in the row of thumbnails, and the watch and the store are both addressed
 * by it. The store drops its thumbnail after the watch has confirmed, so a refused removal leaves
 * the two in step.
 */
export const removeFromWatch = (position: number): Operation =>
  undisturbed(
    async (dispatch) => {
      if (await WatchFaceUtil.delete(position)) dispatch(deletedSavedInWatchFace(position));
    },
    () => i18n.t('errorRemoveFace'),
  );
