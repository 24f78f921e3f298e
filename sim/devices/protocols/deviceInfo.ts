/*
 * Tells the app which device this is; serialNumber is the unit's serial even where deviceId is the
 * address.
 */
import { DeviceType } from '@/app/config/DeviceType';
import { protocolOf } from '../Protocol';

export const protocol = protocolOf('DeviceInfoProtocolModule', {
  getDeviceInfo: ({ type, unit, mac, model }) => ({
    // Earbuds go by their address.
    deviceId: type === DeviceType.Oryne ? mac : unit.serial,
    serialNumber: unit.serial,
    macAddress: mac,
    model: model.name,
  }),
});
