import { AppConstants } from '@/app/config/AppConstants';
import type { PresetFace } from '@/app/config/watchfaces';

export const isPemra = (deviceType: string): boolean => deviceType.includes('pemra');

/** The faces that the model ships with. A Pemra's pictures show the clock that it is set to. */
export function presetsOf(deviceType: string, is12hours: boolean): PresetFace[] {
  const { watchface } = AppConstants;
  const tables: Record<string, unknown> = isPemra(deviceType)
    ? watchface.pemra4[is12hours ? 'true' : 'false']
    : watchface;
  const table = tables[deviceType];
  return Array.isArray(table) ? (table as PresetFace[]) : [];
}

export const isUpright = ({ id }: PresetFace): boolean => id >= 1000;

/** Each of a Pemra's lying faces has a row of its own; the upright ones stand in pairs. */
export function pemraRows(faces: PresetFace[]): PresetFace[][] {
  const upright = faces.filter(isUpright);
  return [
    ...faces.filter((face) => !isUpright(face)).map((face) => [face]),
    ...upright.flatMap((_, at) => (at % 2 ? [] : [upright.slice(at, at + 2)])),
  ];
}
