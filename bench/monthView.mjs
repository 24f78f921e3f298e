import { builtForNode } from './support/builtForNode.mjs';

/** How long the home screen waits for its month once the service has answered. */
export async function measure() {
  const { measureMonth } = await import(await builtForNode('composedMonth'));
  return measureMonth();
}
