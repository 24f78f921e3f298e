import { useState } from 'react';
import { locales } from './host';

/** Letters that neither the face nor its stand-in has come from the system's own sans serif. */
export const faceFamily = (face: string): string => `${face}, system-ui, sans-serif`;

/**
 * A browser fetches a face when the first text asks for it and leaves that text out until then: nothing to wait for,
 * and no letter is drawn twice.
 */
export function useFaces(files: Record<string, string>): boolean {
  useState(() => register(files));
  return true;
}

const latin = 'U+0-24F, U+1E00-1EFF, U+2000-22FF';
const otherScripts = 'U+370-5FF, U+1F00-1FFF';
const standIns = ['Segoe UI', 'Helvetica Neue', 'Roboto', 'Noto Sans', 'Arial', 'Liberation Sans'];

function register(files: Record<string, string>): void {
  const rules: string[] = [];
  const add = (face: string, source: string, unicodeRange: string) =>
    rules.push(
      `@font-face { font-family: ${face}; src: ${source}; font-display: block; unicode-range: ${unicodeRange} }`,
    );
  // Looking for installed faces holds the first page up.
  const needsStandIns = locales().some((locale) => /^(el|he|iw|ru)\b/.test(locale));
  for (const [face, file] of Object.entries(files)) {
    add(face, `url(${JSON.stringify(file)})`, latin);
    if (!needsStandIns) continue;
    // Greek, Cyrillic and Hebrew in the same weight.
    const weight = face.replace(/^.*-/, '').replace('Black', 'Bold');
    const installed = standIns.flatMap((name) => [`${name} ${weight}`, name]);
    add(face, installed.map((name) => `local("${name}")`).join(), otherScripts);
  }
  document.head.appendChild(document.createElement('style')).textContent = rules.join('');
}
