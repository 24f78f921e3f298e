/*
 * Takes over the Halvo scene's phone unchanged, and adds a practically endless fault on the Google
 * paths to its service.
 */
import { scene as halvo } from './halvo';
import type { Scene } from './Scene';

export const scene: Scene = {
  name: 'china',
  title: 'Signed in, with a Halvo, where Google is out of reach',
  phone: halvo.phone,
  service: (service) => {
    halvo.service?.(service);
    service.faults.push({
      path: '/outside/google/',
      answer: 'none',
      times: Number.MAX_SAFE_INTEGER,
    });
  },
};
