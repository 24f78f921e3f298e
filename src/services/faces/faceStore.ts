import { fieldsOf } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { i18n } from '@/i18n/i18n';
import { savePhoto } from '@/platform/pictures/photoLibrary';
import { download } from '@/platform/storage/download';
import { Share } from '@/ui/forms/Share';
import { Toast } from '@/ui/overlays/Toast';

const DOWNLOAD_MS = 10_000;

/** The id that the store's page names, if it can be one step of a path: encoding leaves dots as they are. */
export function asFaceId(value: unknown): string | undefined {
  const id = typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  return ['', '.', '..'].includes(id) ? undefined : id;
}

const pathOf = (id: string, rest = '') => `/v2/watchfaces/${encodeURIComponent(id)}${rest}`;

/** 200 has the address of the face's picture as `image`. */
export const getWatchface = (id: string) =>
  request.get(pathOf(id), { needToken: true, loading: AppActions.loading });

export const reportWatchfaceDownloaded = (id: string) =>
  request.put(pathOf(id, '/download'), { needToken: true });

export const reportWatchfaceShared = (id: string) =>
  request.put(pathOf(id, '/share'), { needToken: true });

/** Answers where the picture lies: among the caches, which the phone clears. */
async function fetchPicture(address: unknown): Promise<string> {
  if (typeof address !== 'string' || !/^https?:\/\//i.test(address))
    throw new Error('The face has no web address');
  const [, ending = 'png'] = /^[^?#]*\.(png|jpe?g|gif|webp)(?:[?#]|$)/i.exec(address) ?? [];
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), DOWNLOAD_MS);
  try {
    const name = `watchface-${Date.now()}.${ending.toLowerCase()}`;
    return (await download(address, name, () => {}, limit.signal)).path;
  } finally {
    clearTimeout(timer);
  }
}

/** Saves a face's picture to the photo library, and says how that went. */
export async function wfDownload(id: string, onDone = () => {}, onFail = () => {}): Promise<void> {
  try {
    const { code, body } = await getWatchface(id);
    if (code !== 200) throw new Error(`The store answered ${code}`);
    await savePhoto(await fetchPicture(fieldsOf(body).image));
  } catch {
    onFail();
    return Toast.show(i18n.t('savWatchFaceImageFailed'));
  }
  onDone();
  Toast.show(i18n.t('savWatchFaceImageSuccess'));
  void reportWatchfaceDownloaded(id);
}

/** Offers the face's link. `storeAddress` has no query, so no token is in it. */
export const wfShare = (id: string, storeAddress: string): void =>
  Share.share(
    { url: `${storeAddress}#/details?id=${encodeURIComponent(id)}` },
    () => void reportWatchfaceShared(id),
  );
