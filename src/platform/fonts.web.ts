import { useState } from 'react';

/** Letters that a face lacks (Greek, Cyrillic, Japanese) come from the system's own sans serif. */
export const faceFamily = (face: string): string => `${face}, system-ui, sans-serif`;

/**
 * A browser fetches a face when the first text asks for it and leaves that text out until then: nothing to wait for,
 * and no letter is drawn twice.
 */
export function useFaces(files: Record<string, string>): boolean {
  useState(() => register(files));
  return true;
}

function register(files: Record<string, string>): void {
  if (typeof FontFace === 'undefined') return;
  for (const [face, file] of Object.entries(files))
    document.fonts.add(new FontFace(face, `url(${JSON.stringify(file)})`, { display: 'block' }));
}
