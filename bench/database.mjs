import { builtForNode } from './support/builtForNode.mjs';

/** The database's figures, each against the bare driver. */
export async function measure() {
  const { measureSamples } = await import(await builtForNode('storedSamples'));
  return measureSamples();
}
