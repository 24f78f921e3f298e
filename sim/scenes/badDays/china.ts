/*
 * Runs the Halvo scene's set-up for phone and service first, then moves the phone to Shanghai and
 * adds a fault on the Google paths, with a count too large to run out.
 */
import { positionOf } from '../../phone/modules/position';
import { scene as halvo } from '../wearing/halvo';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'china',
  title: 'Signed in, with a Halvo, where Google is out of reach',
  phone: (phone) => {
    halvo.phone?.(phone);
    positionOf(phone).move({ city: 'Shanghai' });
  },
  service: (service) => {
    halvo.service?.(service);
    service.faults.push({
      path: '/outside/google/',
      answer: 'none',
      times: Number.MAX_SAFE_INTEGER,
    });
  },
};
