/*
 * Finds one show by its name and runs the gallery with it.
 */
import { AppRegistry } from 'react-native';
import { Gallery } from './Gallery';
import type { Show } from './Show';

/**
 * Maps each path to a function that imports that module when called and yields its `show`.
 */
const shows = import.meta.glob<Show>('./shows/*.tsx', { import: 'show' });

/** Draws the group of widgets that the page's address names. */
export async function start(name: string): Promise<void> {
  const show = await shows[`./shows/${name}.tsx`]?.();
  if (!show) throw new Error(`The gallery has no ${name}`);
  AppRegistry.registerComponent('gallery', () => Gallery);
  const rootTag = document.getElementById('root');
  AppRegistry.runApplication('gallery', { initialProps: { show }, rootTag });
}
