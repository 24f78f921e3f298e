import { phoneLanguage } from '@/i18n/languages';
import { faceFamily, systemFamily } from '@/platform/views/fonts';

const weights = { Black: '900', Bold: '700', Light: '300', Medium: '500', Regular: '400' } as const;

export type FaceName = keyof typeof weights;

interface Face {
  fontFamily?: string;
  fontWeight?: (typeof weights)[FaceName];
}

/** Our face lacks the letters of these languages. Their lines need this much room, in parts of the type size. */
const otherScripts: Record<string, number> = {
  el: 1.15,
  he: 1.15,
  ja: 1.2,
  ko: 1.2,
  ru: 1.15,
  th: 1.4,
  zh: 1.2,
  zhTw: 1.2,
};

const language = phoneLanguage();

export const isSystemFace = language in otherScripts;

/** The height of a line, in parts of the type size. */
export const leading = otherScripts[language] ?? 1;

export const fontFamily: Record<FaceName, string> = {
  Black: faceFamily('DINPro-Black'),
  Bold: faceFamily('DINPro-Bold'),
  Light: faceFamily('DINPro-Light'),
  Medium: faceFamily('DINPro-Medium'),
  Regular: faceFamily('DINPro-Regular'),
};
const names = Object.keys(fontFamily) as FaceName[];

/** A family of the theme as a style: itself, or the system's face in its weight where it lacks the language's letters. */
export function inFace(family: string | undefined): Face {
  const name = names.find((each) => fontFamily[each] === family);
  if (!name || !isSystemFace) return { fontFamily: family };
  return { fontFamily: systemFamily, fontWeight: weights[name] };
}

export const faces = Object.fromEntries(
  names.map((name) => [name, inFace(fontFamily[name])]),
) as Record<FaceName, Face>;
