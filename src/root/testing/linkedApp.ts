import { setTimeout as pause } from 'node:timers/promises';
import { vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { thePhone } from '../../../sim/testing/phone';
import type { startService } from '../../../sim/testing/service';
import { untilClosed } from '../../../sim/testing/untilClosed';

type Watch = ReturnType<ReturnType<typeof thePhone>['devices']['get']>;
interface Person {
  id: string;
}

/** Of everybody here, in centimetres and kilograms. */
export const body = { height: 182, weight: 77 };

/**
 * One start of the app without screens, with modules of its own, linked to the watch of whoever is signed in. It may be
 * closed at any time, also after each step that `done` hears of.
 */
export async function linkedApp(
  service: Awaited<ReturnType<typeof startService>>,
  watch: Watch,
  { id }: Person,
  done?: (step: string) => void,
) {
  const life = untilClosed(thePhone(), done);
  vi.resetModules();
  (await import('./layersAlone')).leaveLayersAlone();
  const { openApp } = await import('@/sync/testing/openApp');
  const { ble } = await import('@/device/ble');
  const { isFinishAllPostTasks } = await import('@/sync/uploads/postTasks');
  const { loadActivity } = await import('@/sync/home/loadActivity');
  const app = await openApp(id, service.production.signIn(id).access_token, watch.productId);
  app.dispatch(AppActions.localProfile(body));
  let inUse = watch;
  const link = () => ble.connect({ device: inUse.paired, log: 'test' });
  await link();
  return {
    isOpen: life.isOpen,
    close: life.close,
    sync: () => void ble.refreshHome({ deviceType: inUse.productId }),
    settled: async () => {
      for (let quiet = 0; quiet < 5 && life.isOpen(); quiet += 1) {
        await pause(2);
        if (life.isWaiting() || !isFinishAllPostTasks('POST')) quiet = 0;
      }
    },
    stepsShown: async (day: string) => {
      await app.dispatch(loadActivity([day], '1d'));
      return app.getState().cache.activity.STEPS;
    },
    signIn: async (person: Person) => {
      ble.signOut().catch(() => {});
      app.dispatch(AppActions.logout());
      app.signIn(person.id, service.production.signIn(person.id).access_token);
      app.dispatch(AppActions.localProfile(body));
      await link();
    },
    /** Links another watch in place of the one before. */
    use: async (another: Watch) => {
      inUse = another;
      await ble.unPair('test');
      await link();
    },
  };
}
