/*
 * Wraps the two native calls of a QR binding, which bindQR awaits one after the other. Only the
 * start carries a cache decorator, and that one clears everything.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { protocolModule } from '../protocolModule';

class IBindProtocolModule extends protocolModule('BindProtocolModule') {
  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.CLEAR, clearAll: true })
  startQRBind() {
    return this.native().startQRBind();
  }

  @queue({ queueSameName: true })
  @log
  endBind() {
    return this.native().endBind();
  }
}

export const BindProtocol = new IBindProtocolModule();
