import { inflate } from '@/platform/inflate';

const END = 0x06054b50;
const ENTRY = 0x02014b50;
const FILE = 0x04034b50;
const END_SIZE = 22;

const broken = () => new Error('This is no whole ZIP file');

/** The directory of a ZIP file is found from its end, which a broken one lacks. */
function endOf(view: DataView): number {
  for (let at = view.byteLength - END_SIZE; at >= 0; at--)
    if (view.getUint32(at, true) === END) return at;
  throw broken();
}

async function fileAt(bytes: Uint8Array<ArrayBuffer>, view: DataView, entry: number) {
  const method = view.getUint16(entry + 10, true);
  const [packed, size] = [20, 24].map((field) => view.getUint32(entry + field, true));
  const at = view.getUint32(entry + 42, true);
  if (view.getUint32(at, true) !== FILE) throw broken();
  const start = at + 30 + view.getUint16(at + 26, true) + view.getUint16(at + 28, true);
  const stored = bytes.slice(start, start + (packed ?? 0));
  const content = method === 0 ? stored : await inflate(stored);
  if (content.length !== size) throw broken();
  return content;
}

/** The files of a ZIP file by name. Fails unless the whole of it is there. */
export async function filesIn(bytes: Uint8Array): Promise<Map<string, Uint8Array>> {
  const own = new Uint8Array(bytes);
  const view = new DataView(own.buffer);
  const end = endOf(view);
  const files = new Map<string, Uint8Array>();
  let entry = view.getUint32(end + 16, true);
  for (let left = view.getUint16(end + 10, true); left > 0; left--) {
    if (view.getUint32(entry, true) !== ENTRY) throw broken();
    const [name = 0, extra = 0, comment = 0] = [28, 30, 32].map((field) =>
      view.getUint16(entry + field, true),
    );
    const title = new TextDecoder().decode(own.subarray(entry + 46, entry + 46 + name));
    files.set(title, await fileAt(own, view, entry));
    entry += 46 + name + extra + comment;
  }
  return files;
}
