/** What was compressed by the deflate method, as it was before. */
export const inflate = async (_bytes: Uint8Array): Promise<Uint8Array> => {
  throw new Error('This build has nothing to unpack files with');
};
