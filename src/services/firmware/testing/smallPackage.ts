/** A firmware package of one small file, MTK.bin, compressed. */
export const compressed =
  'UEsDBBQAAAAIAAAAIVxiExGgDgAAAGwAAAAHAAAATVRLLmJpbkvLLMotTyxKVUijPQMAUEsBAhQDFAAAAAgAAAAhXGITEaAOAAAAbAAAAAcAAAAAAAAAAAAAAIABAAAAAE1USy5iaW5QSwUGAAAAAAEAAQA1AAAAMwAAAAAA';

/** The file's. */
export const checksum = '1dbe33b80151479088b17c80044ba7cb';

export const asLink = (base64: string): string => `data:application/zip;base64,${base64}`;
