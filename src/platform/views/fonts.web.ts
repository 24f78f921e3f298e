import { useState } from 'react';

export const systemFamily = 'system-ui, sans-serif';

/** Letters that the face lacks come from the system's own. */
export const faceFamily = (face: string): string => `${face}, ${systemFamily}`;

/**
 * A browser fetches a face when the first text asks for it and leaves that text out until then: nothing to wait for,
 * and no letter is drawn twice.
 */
export function useFaces(files: Record<string, string>): boolean {
  useState(() => register(files));
  return true;
}

const latin = 'U+0-24F, U+1E00-1EFF, U+2000-22FF';

function register(files: Record<string, string>): void {
  const rules = Object.entries(files).map(
    ([face, file]) =>
      `@font-face { font-family: ${face}; src: url(${JSON.stringify(file)}); font-display: block; unicode-range: ${latin} }`,
  );
  document.head.appendChild(document.createElement('style')).textContent = rules.join('');
}
