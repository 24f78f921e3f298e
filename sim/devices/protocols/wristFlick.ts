import { protocolOf, switches, takes, tells } from '../Protocol';

export const protocol = protocolOf('HandUpProtocolModule', {
  getEnableHandup: tells('wristFlick'),
  enableHandup: takes('wristFlick'),
  enableEvent: switches('HandUpEvent'),
});
