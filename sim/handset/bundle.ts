import { readdirSync, readFileSync } from 'node:fs';
import { SourceMap, type SourceMapPayload } from 'node:module';
import { fileURLToPath } from 'node:url';
import { Script } from 'node:vm';
import type { HostOS } from '@/platform/phonePort';

function read(os: HostOS) {
  const folder = fileURLToPath(
    new URL(`../../build/script/${os}/_expo/static/js/${os}/`, import.meta.url),
  );
  const file = folder + readdirSync(folder).find((name) => name.endsWith('.js'));
  const payload = () => JSON.parse(readFileSync(`${file}.map`, 'utf8')) as SourceMapPayload;
  let map: SourceMap | undefined;
  /** The place in the sources of a place in the bundle. */
  const origin = (line: number, column: number) => {
    map ??= new SourceMap(payload());
    const entry = map.findEntry(line - 1, column - 1);
    return 'originalSource' in entry ? `${entry.originalSource}:${entry.originalLine + 1}` : '';
  };
  return {
    script: new Script(readFileSync(file, 'utf8'), { filename: 'bundle' }),
    /** What it is made of: Metro's preludes, then a file for each module. */
    sources: (): string[] => payload().sources,
    /** The text with the places of its stack trace as they are in the sources. */
    traced: (text: string): string =>
      text.replace(/bundle:(\d+):(\d+)/g, (_, line, column) => origin(+line, +column)),
  };
}

const bundles: Partial<Record<HostOS, ReturnType<typeof read>>> = {};

/** Metro's release bundle, as `npm run phone` exported it. */
export const bundleOf = (os: HostOS) => (bundles[os] ??= read(os));

/** A file that an app for iOS brings with it, by its address there. */
export function packedFile(uri: string): Buffer | undefined {
  const [, name] = uri.split('Rivanta.app/assets/');
  return name ? readFileSync(new URL(`../../${name}`, import.meta.url)) : undefined;
}

/** One that an app for Android brings with it, by the name of its resource. */
export function resourceNamed(name: string): Buffer | undefined {
  const root = new URL('../../static/', import.meta.url);
  const nameOf = (path: string) =>
    `static/${path.replace(/\.\w+$/, '')}`.toLowerCase().replaceAll('/', '_').replace(/\W/g, '');
  const path = readdirSync(root, { recursive: true }).find((each) => nameOf(String(each)) === name);
  return path ? readFileSync(new URL(String(path), root)) : undefined;
}
