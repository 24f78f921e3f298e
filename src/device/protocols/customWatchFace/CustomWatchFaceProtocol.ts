/*
 * Hands work on custom faces to the native module: sending or adding a picture with its widgets,
 * deleting, and asking what is there and what fits. Each method logs the call and returns the
 * native answer as it is. As nothing here puts the calls in order, a caller that needs one
 * finished before the next has to await it.
 */
import { log } from '@/app/calls/log';
import type { WidgetConfig } from '@/app/config/faceWidgets';
import { protocolModule } from '../protocolModule';

/** A transfer can take minutes, so none of these calls stands in the queue. */
class ICustomWatchFaceProtocolModule extends protocolModule('CustomWatchFaceProtocolModule') {
  @log
  setCustomWatchFace(bmpPath: string, widgets: WidgetConfig[]) {
    return this.native().setCustomWatchFace(bmpPath, widgets);
  }

  @log
  addCustomWatchFace(pngPath: string, thumbnailPath: string, widgets: WidgetConfig[], id: number) {
    return this.native().addCustomWatchFace(pngPath, thumbnailPath, widgets, id);
  }

  @log
  deleteCustomWatchFace(path: string) {
    return this.native().deleteCustomWatchFace(path);
  }

  /**
   * Takes a position in place of the path that deleteCustomWatchFace needs.
   */
  @log
  deleteCustomWatchFaceByIndex(position: number) {
    return this.native().deleteCustomWatchFaceByIndex(position);
  }

  @log
  deleteAllCustomWatchFace() {
    return this.native().deleteAllCustomWatchFace();
  }

  @log
  getCurrentList() {
    return this.native().getCurrentList();
  }

  @log
  getFrameSize() {
    return this.native().getFrameSize();
  }

  @log
  getSupportedWidget() {
    return this.native().getSupportedWidget();
  }
}

export const CustomWatchFaceProtocol = new ICustomWatchFaceProtocolModule();
