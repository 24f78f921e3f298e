/*
 * Registers a test for each chosen platform, in which a scene fills a service, a phone is set up
 * against it, and the walk drives the app through both. Each test builds its own world, so flows
 * share no phone or service.
 */
import { expect, test } from 'vitest';
import type { HostOS } from '@/platform/phonePort';
import { Phone } from '../phone/Phone';
import { sceneNamed } from '../scenes/Scene';
import type { SimulatedService } from '../service/createService';
import { startService } from '../testing/service';
import { beginTestTime } from '../testing/testTime';
import { App } from './App';
import type { Build } from './Handset';

export interface World {
  app: App;
  phone: Phone;
  service: SimulatedService & { address: string; close: () => void };
  os: HostOS;
}

export interface Beginning extends Build {
  scene: string;
  /** The one platform that the flow is about. */
  only?: HostOS;
  /** What is done before the app starts. */
  before?: (world: World) => void;
}

const platforms = (process.env.PHONE_PLATFORMS ?? 'android,ios').split(',') as HostOS[];

/** Walks the phone's own bundle from a scene, once on each platform. */
export function flow(
  title: string,
  { scene: name, only, before, ...build }: Beginning,
  walk: (world: World) => Promise<void>,
): void {
  for (const os of platforms)
    test.skipIf(only && only !== os)(`${os}: ${title}`, async ({ onTestFinished }) => {
      // Vitest runs these hooks in reverse order, so time is set back last, after the app has
      // ended.
      onTestFinished(beginTestTime().setBack);
      const scene = sceneNamed(name);
      const service = await startService();
      service.reset(scene);
      const phone = new Phone(service.address);
      // Must come before the App, whose Handset reads the platform once, when it is built.
      phone.set({ os });
      phone.devices.liveOn();
      scene.phone?.(phone);
      const app = new App(phone, build);
      // Looks up the handset at each rejection, since a restart replaces it and an ended one
      // ignores complaints.
      const rejected = (reason: unknown) =>
        app.handset.complain(`Unhandled: ${(reason as Error | undefined)?.stack ?? reason}`);
      process.on('unhandledRejection', rejected);
      onTestFinished(() => {
        app.handset.end();
        service.close();
        process.off('unhandledRejection', rejected);
      });

      const world = { app, phone, service, os };
      before?.(world);
      app.handset.start();
      await walk(world);
      await app.settle();
      // Catches complaints raised after the walk's last wait, which `until` would not have seen.
      expect([...app.complaints]).toEqual([]);
    });
}
