import { File, Paths } from 'expo-file-system';

/** Fetches a file and keeps it under the name. Answers where it lies, and what it holds; fails for any answer but a file. */
export async function download(
  address: string,
  name: string,
  tellProgress: (received: number, expected: number) => void,
  signal: AbortSignal,
): Promise<{ path: string; bytes: Uint8Array }> {
  const file = await File.downloadFileAsync(address, new File(Paths.cache, name), {
    idempotent: true,
    onProgress: ({ bytesWritten, totalBytes }) => tellProgress(bytesWritten, totalBytes),
    signal,
  });
  const path = decodeURIComponent(file.uri.replace('file://', ''));
  return { path, bytes: await file.bytes() };
}
