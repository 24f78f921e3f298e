import type { Devices } from './Devices';

/** The curves that the phone knows, in hundredths of a decibel for each of the five bands. */
const presets = [
  [300, 0, 0, 0, 300],
  [500, 300, -200, 400, 400],
  [600, 0, 200, 400, 100],
  [0, 0, 0, 0, 0],
  [300, 0, 0, 200, -100],
  [400, 100, 900, 300, 0],
  [500, 300, 0, 100, 300],
  [400, 200, -200, 200, 500],
  [-100, 200, 500, 200, -200],
  [500, 300, -100, 300, 500],
];

/** The phone's own equaliser, through which the earbuds are heard. It works without them too. */
export class Sound {
  isOn = false;
  /** Five levels from 0 to 1. */
  levels = [0.5, 0.5, 0.5, 0.5, 0.5];
  /** The app wants to know of new audio sessions. */
  isHeard = false;

  constructor(private readonly devices: Devices) {}

  set(change: { isOn?: boolean; levels?: number[] }): void {
    Object.assign(this, change);
    this.devices.changed();
  }

  choose(preset: number): number[] {
    const curve = presets[preset];
    if (!curve) throw new Error(`There is no preset ${preset}`);
    this.set({ levels: curve.map((level) => (level + 1500) / 3000) });
    return curve;
  }

  /** Something else begins to play, with a flat curve. Whether the equaliser is on stays. */
  newSession(): void {
    this.set({ levels: [0.5, 0.5, 0.5, 0.5, 0.5] });
    if (this.isHeard) this.devices.emit('EqualizerProtocolModule', 'NewAudioSessionEvent', null);
  }
}
