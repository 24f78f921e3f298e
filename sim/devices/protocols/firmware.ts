import { protocolOf, tells } from '../Protocol';

export const protocol = protocolOf('FotaProtocolModule', {
  getFirmwareVersion: tells('firmware'),
  fota: (watch, _filePath, infoJson) => {
    void watch.install(infoJson);
  },
  getDeviceCode: ({ unit }) => unit.code ?? 15,
});
