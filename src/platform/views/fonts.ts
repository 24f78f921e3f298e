import { useFonts } from 'expo-font';

/** The name by which styles ask for a face. */
export const faceFamily = (face: string): string => face;

/** The phone's own face. */
export const systemFamily = 'System';

/** Registers the faces, by name; true once texts can be drawn in them, or in the phone's own where that failed. */
export function useFaces(files: Record<string, string>): boolean {
  const [loaded, failure] = useFonts(files);
  return loaded || failure !== null;
}
