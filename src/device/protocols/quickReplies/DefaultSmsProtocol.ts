/*
 * Hands the quick-reply texts to the native module and logs each call. Reading the list is queued
 * with `mergeSameName`, the changes with `queueSameName`, and the maximum count is not queued.
 * Nothing is cached here.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { protocolModule } from '../protocolModule';

class IDefaultSmsProtocolModule extends protocolModule('DefaultSmsProtocolModule') {
  @log
  getMaxSmsCount() {
    return this.native().getMaxSmsCount();
  }

  @queue({ mergeSameName: true })
  @log
  getSmsList() {
    return this.native().getSmsList();
  }

  @queue({ queueSameName: true })
  @log
  addSms(text: string) {
    return this.native().addSms(text);
  }

  /**
   * Texts are addressed by position, with no id to check against.
   */
  @queue({ queueSameName: true })
  @log
  editSms(position: number, text: string) {
    return this.native().editSms(position, text);
  }

  /** The first text is 1. */
  @queue({ queueSameName: true })
  @log
  deleteSms(position: number) {
    return this.native().deleteSms(position);
  }
}

export const DefaultSmsProtocol = new IDefaultSmsProtocolModule();
