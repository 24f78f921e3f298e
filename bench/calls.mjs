import { builtForNode } from './support/builtForNode.mjs';

/** What the way to a device costs, beside the same calls made straight to its module. */
export async function measure() {
  const { measureCalls } = await import(await builtForNode('deviceCalls'));
  return measureCalls();
}
