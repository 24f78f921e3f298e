import { CORVIK3, HALVO, VIRELL, VIRELLPLUS } from '@/app/config/productIds';
import type { LocalState } from '@/app/store/types/local';

/** Which language a Virell's picture speaks, by the phone's language tag. */
export function hubLanguageCode(tag: string): string {
  if (!tag.startsWith('zh')) return tag.slice(0, 2);
  const has = (part: string) => tag.toLowerCase().includes(part);
  return has('hans') || (has('cn') && !has('hant')) ? 'zh' : 'zh_tw';
}

/** Whether a Corvik3 with that firmware, as "X_V1.1.17_Y", takes custom faces. */
function takesCustomFaces(firmware: unknown): boolean {
  const version = (typeof firmware === 'string' && firmware.split('_')[1]) || '';
  return version >= 'V1.1.17' && Number(version.split('.')[2]) >= 17;
}

/** What the hub shows. Without a link it goes by what is remembered. */
export function hubEntries({
  device: { isConnect, type },
  deviceStorage,
  firmwareInformation,
}: Pick<LocalState, 'device' | 'deviceStorage' | 'firmwareInformation'>) {
  const store = isConnect ? type === HALVO : deviceStorage.some((each) => each.type === HALVO);
  const mayBeCorvik3 = !isConnect || type === CORVIK3;
  return {
    picture: !!isConnect && type === VIRELL,
    info: !!isConnect && type === VIRELLPLUS,
    creations: store || (mayBeCorvik3 && takesCustomFaces(firmwareInformation)),
    store,
  };
}
