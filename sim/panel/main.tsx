import { createRoot } from 'react-dom/client';
import { Phone } from '../phone/Phone';
import { attach } from './attach';
import { keepDisk } from './keepDisk';
import { Simulator } from './Simulator';

declare global {
  interface Window {
    /** What the app's frame looks for when it loads. */
    simulator?: { phone: Phone; attach: (app: Window & typeof globalThis) => void };
  }
}

const phone = new Phone(window.location.origin);
await keepDisk(phone.disk);
window.simulator = { phone, attach: (app) => attach(phone, app) };

const panel = document.getElementById('panel');
if (panel) createRoot(panel).render(<Simulator phone={phone} />);
