import { noop } from '@/app/utils/wrappers/noop';
import { onLink, startLink } from '@/platform/links';

/** Opens each link that the app is given, the one that started it included; answers the way to stop. */
export function followLinks(open: (link: string) => void): () => void {
  startLink()
    .then((link) => link && open(link))
    .catch(noop);
  return onLink(open);
}
