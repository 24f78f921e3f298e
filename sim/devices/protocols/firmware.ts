/*
 * Tells the firmware version and device code, and starts installs.
 */
import { protocolOf, tells } from '../Protocol';

export const protocol = protocolOf('FotaProtocolModule', {
  getFirmwareVersion: tells('firmware'),
  // Returns at once; the install goes on by itself.
  fota: (watch, filePath, infoJson) => {
    void watch.install(filePath, infoJson);
  },
  getDeviceCode: ({ unit }) => unit.code ?? 15,
});
