import { protocolOf } from '../Protocol';

export const protocol = protocolOf('TimeProtocolModule', {
  setTime: (device, { date }) => device.setClock(date),
});
