import { DeviceType } from '@/app/config/DeviceType';

// These models' settings change nowhere but in the app, or tell when they do: what they hold needn't be asked for again.

export const onHalvo = { onlyDevice: [DeviceType.Halvo], persistent: true };

export const onPemra = { onlyDevice: [DeviceType.Pemra4, DeviceType.Pemra4Hr], persistent: true };

export const onHalvoAndPemra = {
  onlyDevice: [...onHalvo.onlyDevice, ...onPemra.onlyDevice],
  persistent: true,
};
