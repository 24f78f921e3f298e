import { packedFile } from '../bundle';
import type { View } from '../screen/View';
import type { StandIn } from '../StandIn';

/** Where the phone keeps pictures of the web, by their addresses. What it has, it never fetches again. */
export const KEPT = '/cache/pictures/';

export const standIn: StandIn = (handset) => {
  const { files } = handset.phone.disk;
  const changed = (view: View, before?: View['props']) => {
    const { props } = view;
    if (props.source !== before?.source) handset.screen.send(view, 'topLoad', {});
    for (const { uri = '' } of (props.source ?? []) as { uri?: string }[])
      if (packedFile(uri)?.includes('<text'))
        handset.complain(`iOS may drop the texts of ${uri}: draw it as a WordedPicture`);
      else if (uri.startsWith('http')) files.set(KEPT + encodeURIComponent(uri), new Uint8Array());
  };
  return {
    expo: {
      ExpoImage: {
        clearDiskCache: handset.late(() => {
          for (const name of files.keys()) if (name.startsWith(KEPT)) files.delete(name);
          return true;
        }),
      },
    },
    expoViews: {
      ExpoImage: {
        props: ['source', 'contentFit', 'tintColor', 'accessibilityLabel'],
        events: ['onLoad'],
      },
    },
    views: { ExpoImage: { changed }, RCTImageView: { changed } },
  };
};
