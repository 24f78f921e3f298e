import { useState, useSyncExternalStore } from 'react';
import type { Phone } from '../phone/Phone';
import { Controls } from './Controls';
import { PhoneScreen } from './PhoneScreen';

/**
 * The app runs on the same thread: what it changes on its phone is drawn when it has nothing to do. What a control of
 * this page changes is drawn at once, or the control would show its old value again.
 */
function whenIdle(draw: () => void): () => void {
  let isWaiting = false;
  return () => {
    // Safari tells of no idle time.
    if (window.event || typeof requestIdleCallback === 'undefined') {
      draw();
      return;
    }
    if (isWaiting) return;
    isWaiting = true;
    requestIdleCallback(
      () => {
        isWaiting = false;
        draw();
      },
      { timeout: 200 },
    );
  };
}

interface SimulatorProps {
  phone: Phone;
  startScene: (name: string) => void;
}

/** The phone's frame with the app in it, and the controls beside it. */
export function Simulator({ phone, startScene }: SimulatorProps) {
  const [starts, setStarts] = useState(0);
  const [open, setOpen] = useState(false);
  useSyncExternalStore(
    (changed) => phone.watch(whenIdle(changed)),
    () => phone.version,
  );
  const startAgain = () => setStarts((count) => count + 1);

  return (
    <main className={open ? 'simulator open' : 'simulator'}>
      <div className="device">
        <PhoneScreen phone={phone} start={starts} />
      </div>
      <button className="fold" type="button" onClick={() => setOpen(!open)}>
        {open ? 'Back to the phone' : 'Controls'}
      </button>
      <Controls phone={phone} startAgain={startAgain} startScene={startScene} />
    </main>
  );
}
