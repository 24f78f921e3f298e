/*
 * Fetches the drawing's text; an error status rejects too, which `fetch` alone wouldn't do.
 */
import type { ImageProps } from 'expo-image';

export async function drawingOf(source: ImageProps['source']): Promise<string> {
  const answer = await fetch(source as string);
  if (!answer.ok) throw new Error(`${source} can't be read`);
  return answer.text();
}
