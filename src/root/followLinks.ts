import { md5 } from 'js-md5';
import { noop } from '@/app/utils/wrappers/noop';
import { hostOS } from '@/platform/host';
import { onLink, startLink } from '@/platform/links';
import { keyValue } from '@/platform/storage/keyValue';

const OBEYED = 'obeyedStartLink';

/**
 * The link that started the app. Android gives it again whenever it brings the ended app back, which nothing tells from a
 * new press: the same link counts again only after a start without one.
 */
async function newStartLink(): Promise<string | null> {
  const link = await startLink();
  if (hostOS() === 'ios') return link;
  // Links hold secrets.
  const mark = link && md5(link);
  if (mark === (await keyValue.getItem(OBEYED).catch(noop))) return null;
  await (mark ? keyValue.setItem(OBEYED, mark) : keyValue.removeItem(OBEYED)).catch(noop);
  return link;
}

/** Opens each link that the app is given, the one that started it included; answers the way to stop. */
export function followLinks(open: (link: string) => void): () => void {
  newStartLink()
    .then((link) => link && open(link))
    .catch(noop);
  return onLink(open);
}
