import type { PresetFace } from '@/app/config/watchfaces';

export const isUpright = ({ id }: PresetFace): boolean => id >= 1000;

/** Each of a Pemra's lying faces has a row of its own; the upright ones stand in pairs. */
export function pemraRows(faces: PresetFace[]): PresetFace[][] {
  const upright = faces.filter(isUpright);
  return [
    ...faces.filter((face) => !isUpright(face)).map((face) => [face]),
    ...upright.flatMap((_, at) => (at % 2 ? [] : [upright.slice(at, at + 2)])),
  ];
}
