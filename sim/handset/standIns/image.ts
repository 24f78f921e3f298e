import { packedFile } from '../bundle';
import type { View } from '../screen/View';
import type { StandIn } from '../StandIn';

export const standIn: StandIn = (handset) => {
  const changed = (view: View, before?: View['props']) => {
    const { props } = view;
    if (props.source !== before?.source) handset.screen.send(view, 'topLoad', {});
    for (const { uri = '' } of (props.source ?? []) as { uri?: string }[])
      if (packedFile(uri)?.includes('<text'))
        handset.complain(`iOS may drop the texts of ${uri}: draw it as a WordedPicture`);
  };
  return {
    expo: { ExpoImage: {} },
    expoViews: {
      ExpoImage: {
        props: ['source', 'contentFit', 'tintColor', 'accessibilityLabel'],
        events: ['onLoad'],
      },
    },
    views: { ExpoImage: { changed }, RCTImageView: { changed } },
  };
};
