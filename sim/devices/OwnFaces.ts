import { md5 } from 'js-md5';
import type { WidgetConfig } from '@/app/config/faceWidgets';
import { isOfFormat } from '../bitmaps/formats';
import { readFile, type Disk } from '../phone/disk';
import type { Device } from './Device';

/** A face that somebody made. */
export interface OwnFace {
  /** A Corvik3 knows it by its number, a Halvo by the digest of its picture. */
  id: number | string;
  widgets: WidgetConfig[];
}

/** The watch makes room for a fifth face by dropping the oldest. */
const ROOM_FOR_FACES = 4;
/** The number of the first of them among all faces. */
const FIRST_NUMBER = 31;

/** The faces that a watch was sent. Their pictures lie beside its memory, which is written at each change. */
export class OwnFaces {
  /** One is on its way. */
  isReceiving = false;

  constructor(
    private readonly watch: Device,
    private readonly disk: Disk,
  ) {}

  /** The oldest first. */
  get all(): OwnFace[] {
    return this.watch.memory.ownFaces;
  }

  /** Nothing while a preset is shown. */
  get shown(): OwnFace | undefined {
    return this.all.find(({ id }) => id === this.watch.memory.ownFaceShown);
  }

  /** A BMP or PNG file. */
  pictureOf({ id }: OwnFace): Uint8Array | undefined {
    return this.disk.files.get(this.fileOf(id));
  }

  /** A file of the phone, which has to be there now. */
  read(path: string, format: 'bmp' | 'png'): Uint8Array {
    const file = readFile(this.disk, path);
    if (!file || !isOfFormat(file, format)) throw new Error(`There is no ${format} file ${path}`);
    return file;
  }

  /** Takes a face in over the link, and shows it. */
  async receive(picture: Uint8Array, widgets: WidgetConfig[], id?: number): Promise<void> {
    const { watch } = this;
    const { faceTransfers } = watch.manners;
    this.isReceiving = true;
    watch.keep();
    const isLinked = await watch.stillLinkedAfter(faceTransfers === 'slow' ? 60_000 : 3000);
    this.isReceiving = false;
    watch.keep();
    if (faceTransfers === 'lose the link') watch.loseLink();
    if (!isLinked || !watch.isLinked) throw new Error(`The link to ${watch.name} was lost`);
    if (faceTransfers === 'fail') throw new Error(`${watch.name} refused the face`);
    this.add(picture, widgets, id);
  }

  add(picture: Uint8Array, widgets: WidgetConfig[], id: OwnFace['id'] = md5(picture)): void {
    const others = this.all.filter((face) => face.id !== id);
    this.keepOnly(others.slice(1 - ROOM_FOR_FACES));
    this.disk.files.set(this.fileOf(id), picture);
    this.watch.memory.ownFaces.push({ id, widgets });
    this.watch.memory.ownFaceShown = id;
    this.watch.keep();
  }

  keepOnly(faces: OwnFace[]): void {
    for (const face of this.all)
      if (!faces.includes(face)) this.disk.files.delete(this.fileOf(face.id));
    this.watch.memory.ownFaces = faces;
  }

  /** Shows the face of that number. A Pemra's presets go on beyond 1000. */
  select(number: number): void {
    const { memory } = this.watch;
    const isOwn = number >= FIRST_NUMBER && number < 1000;
    const face = this.all[number - FIRST_NUMBER];
    if (isOwn && !face) throw new Error(`The watch has no face ${number}`);
    if (!isOwn) memory.watchFace = number;
    memory.ownFaceShown = face?.id ?? null;
  }

  private fileOf(id: OwnFace['id']): string {
    return `device ${this.watch.mac} face ${id}`;
  }
}
