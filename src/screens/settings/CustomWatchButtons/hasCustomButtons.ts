import type { LocalState } from '@/app/store/types/local';

/** Whether the watch's firmware is new enough to give its buttons other functions. */
export function hasCustomButtons({
  deviceInformation,
  firmwareInformation,
}: Pick<LocalState, 'deviceInformation' | 'firmwareInformation'>): boolean {
  if (Object.keys(deviceInformation).length === 0) return false;
  if (typeof firmwareInformation !== 'string') return false;
  const build = parseFloat(firmwareInformation.split('B')[1] ?? '');
  const isRegular = 'model' in deviceInformation && deviceInformation.model === 'HalvoRegular';
  return build >= (isRegular ? 4.6 : 3.7);
}
