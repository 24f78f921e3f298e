import type { PanelControl } from '../../PanelControl';
import { codeOf } from '../../parts/codeOf';

type Camera = { looks: () => boolean; product: () => string; show: (code: string) => void };

/** What somebody holds before the phone's camera. */
export const control: PanelControl = {
  title: 'Camera',
  group: 'At hand',
  place: 13,
  Control: ({ phone }) => {
    const camera = phone.module<Camera>('Camera');
    const { inHand, all } = phone.devices;
    const device = [inHand, ...all].find((each) => each.productId === camera.product()) ?? inHand;
    if (!camera.looks()) return null;
    return (
      <>
        <button type="button" onClick={() => camera.show(codeOf(device))}>
          Show it the code of {device.name}
        </button>
        <button type="button" onClick={() => camera.show('https://menu.example/today')}>
          Show it the menu of a café
        </button>
      </>
    );
  },
};
