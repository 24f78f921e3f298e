/*
 * Lays out faces made from photos in three places that must agree: the phone's design database,
 * the watch, and the phone's files about the face on it. The first design ties them together, as
 * its creation time in seconds is the `uuid` on the watch and in the config file, and its picture
 * is used in all three.
 */
import { md5 } from 'js-md5';
import { handConfig, WidgetType } from '@/app/config/faceWidgets';
import type { WatchFaceDesign } from '@/app/store/types/watchface';
import type { SavedDesign } from '@/services/faces/design/savedDesigns';
import { toBase64 } from '../../bitmaps/formats';
import { motifs, painted, withHands, type Motif } from '../../bitmaps/motifs';
import { facePath } from '../../phone/modules/fileUtils';
import { leaveDatabase } from '../../phone/sqlite';
import { robin } from '../parts/people';
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

const FIRST_SAVED = Date.UTC(2024, 4, 1);
const RED_HANDS = 1;

const { type: configId, color: predefineColor } = handConfig[RED_HANDS] ?? {};
/**
 * 195 is half of 390, the size at which the pictures are painted, so the hands turn about the
 * middle.
 */
const hands = [{ type: WidgetType.HAND, posX: 195, posY: 195, configId, predefineColor }];

/**
 * `at` numbers the design and spaces the times a minute apart: with 2, the id is `design 2` and
 * the time 120,000 ms after the first. The small image shows the hands; the chassis image and the
 * returned picture leave them out.
 */
function saved(motif: Motif, at: number) {
  const picture = painted(motif, 390);
  const design: WatchFaceDesign = { background: { uri: `photo ${at}.jpg` }, hand: RED_HANDS };
  const record: SavedDesign = {
    id: `design ${at}`,
    appId: robin.id,
    createTime: FIRST_SAVED + at * 60_000,
    deviceType: 'corvik3',
    watchfaceImg: toBase64(painted(withHands(motif, [254, 40, 30]), 280)),
    watchChassisImg: toBase64(picture),
    content: JSON.stringify(design),
  };
  return { picture, record };
}

export const scene: Scene = {
  name: 'own faces',
  title: 'Signed in, with faces of one’s own',
  phone(phone) {
    const watch = signInWithWatch(phone);
    const sent = saved(motifs.Dunes, 0);
    const designs = [sent, saved(motifs.Tide, 1), saved(motifs.Orbit, 2)];
    const records = designs.map(({ record }) => record);
    leaveDatabase(phone.disk, 'watchfacelist', records);

    // Another phone sent the first one.
    const uuid = sent.record.createTime / 1000;
    // 86,400 seconds are a day, so this `uuid` matches none of the designs saved here.
    watch.faces.add(painted(motifs.Lanes, 390), hands, uuid - 86_400);
    watch.faces.add(sent.picture, hands, uuid);

    const text = (content: string) => new TextEncoder().encode(content);
    // The hash is taken over the Base64 text as the database holds it, not over the picture's
    // bytes.
    const imageMd5 = md5(sent.record.watchChassisImg);
    const list = [{ imageMd5, imageFilename: '1', thumbnailFilename: '2', uuid }];
    // The names `1` and `2` must match `imageFilename` and `thumbnailFilename` above. The first
    // holds raw picture bytes, the second Base64 text.
    const files = {
      1: sent.picture,
      2: text(sent.record.watchfaceImg),
      'watchface_config.cfg': text(JSON.stringify(list)),
    };
    for (const [name, file] of Object.entries(files))
      phone.disk.files.set(facePath(watch.name, name), file);
  },
};
