/*
 * Plays syncs of a simulated watch and checks how many steps the simulated service then holds for
 * each person. `begin` links a watch for a first wearer and returns the moves of a scene, which
 * share one `app`. The service and the phone are renewed before each test, so the sums start at
 * nothing.
 */
import dayjs from 'dayjs';
import { beforeEach, expect, test } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { linkedApp } from '@/root/testing/linkedApp';
import { ada, noel, type Person } from '../../sim/scenes/parts/people';
import { area as tracking } from '../../sim/service/areas/tracking';
import { DATABASE } from '../../sim/phone/sqlite';
import { newPhone, thePhone } from '../../sim/testing/phone';
import { serviceOfTheFile } from '../../sim/testing/service';

const service = await serviceOfTheFile();
beforeEach(() => {
  service.reset();
  newPhone({}, service.address).devices.pace = 0;
});

const stepsOf = ({ id }: Person) =>
  service.production
    .of(tracking)
    .ledger(id, 'step')
    .samples.reduce((all, { value }) => all + value, 0);

async function begin(model: DeviceType) {
  const watch = thePhone().devices.get(model);
  // Replaced by `changePhone`; the helpers read it when called, so they go on with the new link.
  let app = await linkedApp(service, watch, noel);
  const sync = async () => {
    // Waits before as well as after, so that the sync asked for here doesn't overlap work that is
    // still under way.
    await app.settled();
    app.sync();
    await app.settled();
  };
  return {
    watch,
    sync,
    signIn: async (person: Person) => {
      await app.signIn(person);
      await sync();
    },
    changePhone: async () => {
      app.close();
      // Without its database the new phone can't know which steps of the hour were uploaded.
      thePhone().disk.files.delete(DATABASE);
      // Whoever signs in sees the day before they press USE.
      app = await linkedApp(service, thePhone().devices.get(DeviceType.Halvo), noel);
      await app.stepsShown(dayjs().format('YYYY-MM-DD'));
      await app.use(watch);
      await sync();
    },
    end: () => app.close(),
  };
}

test('a watch that tells whole hours keeps those of one wearer from the next', async () => {
  const { watch, sync, signIn, end } = await begin(DeviceType.Virell);
  watch.walk(3000);
  await sync();
  await signIn(ada);
  expect([stepsOf(noel), stepsOf(ada)]).toEqual([3000, 0]);
  watch.walk(200);
  await sync();
  await signIn(noel);
  watch.walk(50);
  await sync();
  // The 200 go to the second wearer alone, and the first goes on from 3000 with 50.
  expect([stepsOf(noel), stepsOf(ada)]).toEqual([3050, 200]);
  end();
});

test('on a new phone such a watch counts the hour once, and goes on', async () => {
  const { watch, sync, changePhone, end } = await begin(DeviceType.Virell);
  watch.walk(500);
  await sync();
  watch.walk(300);
  await changePhone();
  // The 300 walked before the change stay out of the sum, and counting goes on from there: 500 +
  // 70 = 570.
  expect(stepsOf(noel)).toBe(500);
  watch.walk(70);
  await sync();
  expect(stepsOf(noel)).toBe(570);
  end();
});
