import type { PhoneState } from '../phone/Phone';
import { sceneNamed } from '../scenes/Scene';
import { newPhone } from './phone';
import type { startService } from './service';

/** A new phone and the service, both as the scene has them. The app is the test's to start. */
export function enterScene(
  service: Awaited<ReturnType<typeof startService>>,
  name: string,
  state: Partial<PhoneState> = {},
) {
  const scene = sceneNamed(name);
  service.reset(scene);
  const phone = newPhone(state, service.address);
  scene.phone?.(phone);
  return phone;
}
