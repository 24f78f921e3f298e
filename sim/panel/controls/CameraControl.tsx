import type { PanelControl } from '../PanelControl';
import { codeOf } from './watch/codeOf';
import { deviceInHand } from './watch/shown';

type Camera = { looks: () => boolean; show: (code: string) => void };

/** What somebody holds before the phone's camera. */
export const control: PanelControl = {
  title: 'Camera',
  place: 13,
  Control: ({ phone }) => {
    const camera = phone.module<Camera>('Camera');
    const device = deviceInHand(phone);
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
