import { DeviceType } from '@/app/config/DeviceType';
import type { Device } from '../../devices/Device';

/** What a camera reads off the device. */
export const codeOf = ({ type, name, mac }: Device): string =>
  type === DeviceType.Halvo ? `n=${name}|${mac.replaceAll(':', '')}` : mac;
