/*
 * Changes neither phone nor service, so both start as new.
 */
import type { Scene } from '../Scene';

export const scene: Scene = { name: 'first start', title: 'First start' };
