import type { PanelControl } from '../PanelControl';
import { codeOf } from './watch/codeOf';

type Camera = { looks: () => boolean; show: (code: string) => void };

/** What somebody holds before the phone's camera. */
export const control: PanelControl = {
  title: 'Camera',
  group: 'Phone',
  place: 13,
  Control: ({ phone }) => {
    const camera = phone.module<Camera>('Camera');
    const device = phone.devices.inHand;
    if (!camera.looks()) return <p>The app doesn&apos;t look through it</p>;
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
