import type { Picture } from './pictures';
import { corvik3Faces } from './pictures/faces/corvik3';
import { corvik3LiteFaces } from './pictures/faces/corvik3Lite';
import { corvik4LiteFaces } from './pictures/faces/corvik4Lite';
import { dashel2Faces } from './pictures/faces/dashel2';
import { halvoFaces } from './pictures/faces/halvo';
import { pemra12hFaces } from './pictures/faces/pemra12h';
import { pemra24hFaces } from './pictures/faces/pemra24h';
import { tamsaFaces } from './pictures/faces/tamsa';
import { tamsaPlusFaces } from './pictures/faces/tamsaPlus';
import { virellFaces } from './pictures/faces/virell';
import type { ProductId } from './productIds';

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

/** In most tables the first face has the number 0 and 1 stays free. */
const fromZero = (pictures: Picture[]): PresetFace[] =>
  pictures.map((source, index) => ({ id: index === 0 ? 0 : index + 1, source }));
const counted = (pictures: Picture[], first: number): PresetFace[] =>
  pictures.map((source, index) => ({ id: index + first, source }));

export const wfHalvo = counted(halvoFaces, 0);
export const wfDashel = counted(dashel2Faces, 1);
export const wfCorvik3 = fromZero(corvik3Faces);
export const wfCorvik3Lite = fromZero(corvik3LiteFaces);
export const wfCorvik4 = wfCorvik3;
export const wfCorvik4Lite = counted(corvik4LiteFaces, 1);
export const wfTamsa = fromZero(tamsaFaces);
export const wfTamsaPlus = [...counted(tamsaPlusFaces, 11), ...wfTamsa];

/** The faces that show the heart rate, for the band that measures it. */
const withHeartRate = [3, 10, 12, 14, 15, 1003, 1008, 1010, 1012, 1014, 1015];
const ofPemra = (pictures: Record<number, Picture>) => {
  const all = Object.entries(pictures).map(([id, source]) => ({ id: Number(id), source }));
  return { pemra4: all.filter(({ id }) => !withHeartRate.includes(id)), pemra4hr: all };
};
export const wfPemra: PemraFaces = {
  true: ofPemra(pemra12hFaces),
  false: ofPemra(pemra24hFaces),
};

const languages = Object.keys(virellFaces);
export const wfVirell: VirellPictures = {
  wfVirell: counted(Object.values(virellFaces), 0),
  wfLocales: Object.fromEntries(languages.map((language, index) => [language, index])),
};

/** What each watch can be set to. The two Pemras share a table. */
export const watchFaces = {
  pemra4: wfPemra,
  dashel2: wfDashel,
  halvo: wfHalvo,
  corvik3: wfCorvik3,
  corvik3Lite: wfCorvik3Lite,
  tamsa: wfTamsa,
  virell: wfVirell,
  tamsaPlus: wfTamsaPlus,
  virellPlus: wfVirell,
  corvik4: wfCorvik4,
  corvik4Lite: wfCorvik4Lite,
} satisfies Record<Exclude<ProductId, 'pemra4hr' | 'oryne'>, unknown>;

/** The faces that the model ships with. A Pemra's pictures show the clock that it is set to. */
export function presetsOf(productId: string, is12hours: boolean): PresetFace[] {
  const tables: Record<string, unknown> = {
    ...watchFaces,
    ...wfPemra[is12hours ? 'true' : 'false'],
  };
  const table = tables[productId];
  return Array.isArray(table) ? (table as PresetFace[]) : [];
}
