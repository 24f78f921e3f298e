import { DeviceType } from '@/app/config/DeviceType';

// While they are linked, these models' settings change nowhere but in the app, or they tell: they are asked once a link.

export const onHalvo = { onlyDevice: [DeviceType.Halvo] };

export const onPemra = { onlyDevice: [DeviceType.Pemra4, DeviceType.Pemra4Hr] };

export const onHalvoAndPemra = { onlyDevice: [...onHalvo.onlyDevice, ...onPemra.onlyDevice] };
