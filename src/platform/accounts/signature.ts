import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

const BLOCK = 64;

/** Keys and requests that are signed are plain ASCII. */
const bytesOf = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));

const sha1 = async (...parts: Uint8Array[]) =>
  new Uint8Array(
    await digest(CryptoDigestAlgorithm.SHA1, Uint8Array.from(parts.flatMap((part) => [...part]))),
  );

/** The HMAC-SHA1 of a text, in Base64. */
export async function signature(key: string, text: string): Promise<string> {
  const given = bytesOf(key);
  const block = new Uint8Array(BLOCK);
  block.set(given.length > BLOCK ? await sha1(given) : given);
  const padded = (pad: number) => block.map((byte) => byte ^ pad);
  const hash = await sha1(padded(0x5c), await sha1(padded(0x36), bytesOf(text)));
  return btoa(String.fromCharCode(...hash));
}
