import { switchedModule } from '../protocolModule';

class IRequestSyncProtocolModule extends switchedModule('RequestSyncProtocolModule') {}

export const RequestSyncProtocol = new IRequestSyncProtocolModule();

/** The watch asks for a sync. */
export const RequestSyncEvent = RequestSyncProtocol.event('RequestSyncEvent');
