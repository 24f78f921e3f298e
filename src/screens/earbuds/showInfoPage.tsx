/*
 * Opens a topic's guide as an overlay that its own back control or the closing hook can hide.
 */
import type { PropsWithChildren } from 'react';
import { hostOS } from '@/platform/host';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { useClosing } from '@/ui/overlays/useClosing';
import { GuidePicturePage } from './guides/GuidePicturePage';
import { getOryneUserGuideImages, topicIcons } from './guides/topics';
import { ComputerSteps } from './update/OryneOTAMacFlow';

/**
 * Place of the update topic in the list; on iOS it opens the computer steps instead of a picture.
 */
const UPDATE_TOPIC = 0;

/**
 * A hook needs a component, so this one registers the closing for as long as the layer is mounted.
 */
function WithBackKey({ onBack, children }: PropsWithChildren<{ onBack: () => void }>) {
  useClosing(onBack);
  return children;
}

/** Lays the guide of a topic over all screens. */
export function showInfoPage(index: number, title: string): void {
  // May name layer before it is set, since it runs only once the layer is shown.
  const back = () => layer.hide();
  const layer = OverlayStack.show(
    <WithBackKey onBack={back}>
      {hostOS() === 'ios' && index === UPDATE_TOPIC ? (
        <ComputerSteps onBack={back} />
      ) : (
        <GuidePicturePage
          title={title}
          image={topicIcons[index]}
          contentImage={getOryneUserGuideImages()[index]}
          onPress={back}
        />
      )}
    </WithBackKey>,
  );
}
