import type { Device } from './Device';
import type { Memory } from './Memory';

/** What the app hears of when it is changed on the device. */
const tellers = {
  battery: (device: Device, { battery }: Memory) =>
    device.send('BatteryProtocolModule', 'BatteryEvent', battery),
  goals: (device: Device, { goals }: Memory) =>
    device.send('TargetProtocolModule', 'TargetEvent', goals),
  unit: (device: Device, { unit }: Memory) => device.send('UnitProtocolModule', 'UnitEvent', unit),
  wristFlick: (device: Device, { wristFlick }: Memory) =>
    device.send('HandUpProtocolModule', 'HandUpEvent', wristFlick),
  screenTimeOut: (device: Device, { screenTimeOut }: Memory) =>
    device.send('BacklightProtocolModule', 'BacklightEvent', screenTimeOut),
  antiLost: (device: Device, { antiLost }: Memory) =>
    device.send('AntiLostProtocolModule', 'AntiLostEvent', antiLost),
  reminders: (device: Device, { reminders }: Memory) =>
    device.send('RemindProtocolModule', 'RemindEvent', reminders),
  remindersOne: (device: Device, { remindersOne }: Memory) =>
    device.send('RemindOneProtocolModule', 'RemindOneEvent', remindersOne),
};

export function tellChange(device: Device, changed: Partial<Memory>): void {
  for (const key of Object.keys(changed))
    if (key in tellers) tellers[key as keyof typeof tellers](device, device.memory);
}
