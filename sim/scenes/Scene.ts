import type { Phone } from '../phone/Phone';
import type { SimulatedService } from '../service/createService';

/** A situation to start from. What it doesn't name is as on a new phone, and as the service is at its start. */
export interface Scene {
  /** Chosen by this in the panel, in the page's address and in tests. */
  name: string;
  /** What the panel says of it. */
  title: string;
  /** What the phone holds and how it is. */
  phone?: (phone: Phone) => void;
  /** What is different at the service. */
  service?: (service: SimulatedService) => void;
}

const found = import.meta.glob<Scene>(['./*/*.ts', '!./parts/*.ts'], {
  eager: true,
  import: 'scene',
});

/** Every scene: each is a file, in a folder beside this one, that exports it as `scene`. */
export const scenes = Object.values(found);

export function sceneNamed(name: string): Scene {
  const scene = scenes.find((each) => each.name === name);
  if (scene) return scene;
  throw new Error(`No scene "${name}"; there are ${scenes.map((each) => each.name).join(', ')}`);
}
