import { page } from '../page';

/** Fetches a file and keeps it under the name. Answers where it lies, and what it holds; fails for any answer but a file. */
export async function download(
  address: string,
  name: string,
  tellProgress: (received: number, expected: number) => void,
  signal: AbortSignal,
): Promise<{ path: string; bytes: Uint8Array }> {
  const answer = await fetch(address, { signal });
  if (answer.status !== 200 || !answer.body) throw new Error(`The answer is ${answer.status}`);
  const expected = Number(answer.headers.get('Content-Length'));
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  const reader = answer.body.getReader();
  for (let read = await reader.read(); !read.done; read = await reader.read()) {
    parts.push(read.value);
    received += read.value.length;
    tellProgress(received, expected);
  }
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  page().writeBytes(name, bytes);
  return { path: name, bytes };
}
