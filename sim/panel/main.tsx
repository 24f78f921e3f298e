import { createRoot } from 'react-dom/client';
import { Phone } from '../phone/Phone';
import { sqlite } from '../phone/sqlite';
import { sceneNamed, scenes } from '../scenes/Scene';
import { attach } from './attach';
import { openDiskKeeper } from './keepDisk';
import { moveClocks } from './moveClocks';
import { NoSuchScene } from './NoSuchScene';
import { noteScene } from './runningScene';
import { Simulator } from './Simulator';

declare global {
  interface Window {
    /** What the app's frame looks for when it loads. */
    simulator?: { phone: Phone; attach: (app: Window & typeof globalThis) => void };
  }
}

const tellZone = () =>
  fetch('/control/zone', {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ name: Intl.DateTimeFormat().resolvedOptions().timeZone }),
  });

const root = createRoot(document.getElementById('panel') ?? document.body);
const [disk] = await Promise.all([openDiskKeeper(), sqlite(), tellZone()]);
let phones = 0;

function newPhone(): Phone {
  const phone = new Phone(window.location.origin);
  phone.devices.liveOn();
  return phone;
}

/** Puts the phone on the page; the app starts on it. */
function show(phone: Phone): void {
  disk.follow(phone.disk);
  window.simulator = { phone, attach: (app) => attach(phone, app) };
  phones += 1;
  root.render(<Simulator key={phones} phone={phone} startScene={(name) => void begin(name)} />);
}

/** Begins a scene on a new phone. Only what kind of phone it is stays. */
async function begin(name: string): Promise<void> {
  const before = window.simulator?.phone.state;
  // The app ends first: it may still write to its phone.
  root.render(null);
  const phone = newPhone();
  if (before) phone.set({ os: before.os, apiLevel: before.apiLevel, locales: before.locales });
  await fetch('/control/scene', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ name }),
  });
  sceneNamed(name).phone?.(phone);
  noteScene(phone, name);
  show(phone);
}

const address = new URL(window.location.href);
const wanted = address.searchParams.get('scene');
if (wanted && !scenes.some(({ name }) => name === wanted)) {
  root.render(<NoSuchScene name={wanted} />);
} else if (wanted) {
  // Loading the page again goes on with the same phone.
  address.searchParams.delete('scene');
  window.history.replaceState(null, '', address);
  await begin(wanted);
} else {
  const phone = newPhone();
  await disk.restore(phone.disk);
  await moveClocks(phone, phone.state.clockAhead);
  show(phone);
}
