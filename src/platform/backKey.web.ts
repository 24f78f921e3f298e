/*
 * Feeds Escape and the page's back key into one shared stack of listeners. The document and the
 * page are listened to only while that stack holds something.
 */
import { exitApp } from './lifecycle/exitApp';
import { listen } from './page';

const listeners: (() => boolean)[] = [];
let stopHearing = () => {};

/** Escape is the back key of a browser; the page around the phone has one too. */
export function onBackKey(listener: () => boolean): () => void {
  if (!listeners.length) stopHearing = hear();
  listeners.push(listener);
  return () => {
    const place = listeners.indexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
    if (!listeners.length) stopHearing();
  };
}

function hear(): () => void {
  // The copy keeps `reverse`, which works in place, from turning the stack itself around.
  const press = () => [...listeners].reverse().some((listener) => listener());
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && press()) event.preventDefault();
  };
  document.addEventListener('keydown', onKey);
  const stopPhone = listen('BackKey', 'press', () => {
    // Only the phone's key leaves the app when no listener took the press; such an Escape stays
    // with the browser.
    if (!press()) exitApp();
  });
  return () => {
    document.removeEventListener('keydown', onKey);
    stopPhone();
  };
}
