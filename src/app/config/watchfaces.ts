import type { Picture } from './pictures';

/** A face that a watch ships with, under the number that the watch knows it by. */
export interface PresetFace {
  id: number;
  source: Picture;
}

/** The Pemra's faces by clock (true for twelve hours) and band. */
export type PemraFaces = Record<'true' | 'false', Record<'pemra4' | 'pemra4hr', PresetFace[]>>;

/** The Virell's faces are chosen on the watch: one picture for each language shows how. */
export interface VirellPictures {
  wfVirell: PresetFace[];
  /** Where a language's picture stands in the list. */
  wfLocales: Record<string, number>;
}

// No face is drawn yet.
export const wfHalvo: PresetFace[] = [];
export const wfDashel: PresetFace[] = [];
export const wfCorvik3: PresetFace[] = [];
export const wfCorvik3Lite: PresetFace[] = [];
export const wfCorvik4: PresetFace[] = [];
export const wfCorvik4Lite: PresetFace[] = [];
export const wfTamsa: PresetFace[] = [];
export const wfTamsaPlus: PresetFace[] = [];
export const wfPemra: PemraFaces = {
  true: { pemra4: [], pemra4hr: [] },
  false: { pemra4: [], pemra4hr: [] },
};
export const wfVirell: VirellPictures = { wfVirell: [], wfLocales: {} };
