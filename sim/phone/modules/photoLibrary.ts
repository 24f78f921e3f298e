import { keptRecord } from '../jsonFile';
import type { Phone, PhoneModule } from '../Phone';

/** From Android 11 an app adds photos without asking. */
const ADDS_FREELY = 30;

/** How the files begin that the library takes for pictures. */
const beginnings = { png: '\x89PNG', jpeg: '\xff\xd8', gif: 'GIF8', webp: 'RIFF' };

function mayAdd({ state, permissions }: Phone): boolean {
  if (state.os === 'ios') return permissions.ask('photoLibrary') === 'granted';
  return state.apiLevel >= ADDS_FREELY || permissions.isGranted('WRITE_EXTERNAL_STORAGE');
}

function asDataUri({ disk }: Phone, picture: string): string {
  if (picture.startsWith('data:image/')) return picture;
  const file = disk.files.get(picture);
  if (!file) throw new Error(`There is no file ${picture}`);
  const bytes = Array.from(file, (byte) => String.fromCharCode(byte)).join('');
  const [kind] = Object.entries(beginnings).find(([, start]) => bytes.startsWith(start)) ?? [];
  if (!kind) throw new Error(`${picture} is no picture`);
  return `data:image/${kind};base64,${btoa(bytes)}`;
}

function create(phone: Phone) {
  const kept = keptRecord(phone.disk, 'photos.json', { photos: [] as string[] });
  let fails = false;
  return {
    /** Takes a data URI, or the name of a file on the disk. */
    save(picture: string): void {
      if (!mayAdd(phone)) throw new Error('The app may not add photos');
      if (fails || phone.disk.isFull) throw new Error('The photo could not be created');
      kept.set({ photos: [...kept.get().photos, asDataUri(phone, picture)] });
      phone.changed();
    },

    // For the picker, the panel and tests.
    /** As data URIs, the latest last. */
    photos: (): string[] => kept.get().photos,
    fails: (): boolean => fails,
    fail(on: boolean): void {
      fails = on;
      phone.changed();
    },
  };
}

export type PhotoLibrary = ReturnType<typeof create>;

/** The photos that the app has saved. */
export const module: PhoneModule = { name: 'PhotoLibrary', create };
