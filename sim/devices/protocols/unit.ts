import { protocolOf, switches, takes, tells } from '../Protocol';

export const protocol = protocolOf('UnitProtocolModule', {
  getUnit: tells('unit'),
  setUnit: takes('unit'),
  enableEvent: switches('UnitEvent'),
});
