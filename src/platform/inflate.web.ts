/** What was compressed by the deflate method, as it was before. */
export const inflate = async (bytes: Uint8Array<ArrayBuffer>): Promise<Uint8Array> => {
  const whole = new Blob([bytes]).stream().pipeThrough(new DecompressionStream('deflate-raw'));
  return new Uint8Array(await new Response(whole).arrayBuffer());
};
