/*
 * Sends links and pictures different ways: iOS takes both as a URL, while Android takes a link as
 * message text and a picture through `expo-sharing`. A picture is first written to a cache file,
 * as the sheet is given a file's address.
 */
import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { hostOS } from '../host';
import type { ShareOptions, ShareResult } from '../phonePort';

/** Opens the phone's share sheet for a web link or for a picture given as a data URI. */
export async function openShareSheet({ url, title }: ShareOptions): Promise<ShareResult> {
  const picture = /^data:(image\/(\w+))[^,]*;base64,(.*)$/s.exec(url);
  if (hostOS() === 'ios') return shared(await Share.share({ url: picture ? saved(picture) : url }));
  if (!picture) return shared(await Share.share({ message: url, title }, { dialogTitle: title }));
  if (!(await isAvailableAsync())) throw new Error('This phone shares no files');
  await shareAsync(saved(picture), { mimeType: picture[1], dialogTitle: title });
  // `shareAsync` doesn't tell whether the person shared, so a closed sheet counts as shared too.
  return { shared: true };
}

const shared = ({ action }: { action: string }) => ({ shared: action === Share.sharedAction });

function saved([, , ending, bytes = '']: RegExpExecArray): string {
  // One name per ending: the next picture of that type overwrites this one.
  const file = new File(Paths.cache, `share.${ending}`);
  file.create({ overwrite: true });
  file.write(bytes, { encoding: 'base64' });
  return file.uri;
}
