import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setupQueue } from '@/app/calls/queue';
import type { ProductId } from '@/app/config/productIds';
import { FotaEventType } from '@/app/config/watchAnswers';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { openApp } from '@/sync/testing/openApp';
import { ada, robin } from '../../../sim/scenes/parts/people';
import { area as firmwareArea } from '../../../sim/service/areas/firmware';
import { area as pairingArea } from '../../../sim/service/areas/pairing';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { checkFotaVersion } from './checkFotaVersion';
import { getOryneFirmwareVersion, updateOryneFirmwareVersion } from './firmwareService';
import { checkHalvoVersion, isSeniorVersion } from './handAdjustment';

const service = await serviceOfTheFile();
beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
});
afterEach(() => ble.unPair('the test is over'));

/** Connects the device of that name, with that firmware on it; nothing syncs by itself. */
async function wear(productId: ProductId, name: string, firmware: string) {
  const device = thePhone().devices.get(name);
  device.memory.firmware = firmware;
  const app = await openApp(robin.id, service.production.signIn(robin.id).access_token, productId);
  setupQueue(true, true, 0);
  ble.setDelaySync(true);
  await ble.connect({ device: device.paired, log: 'test' });
  return { device, offer: () => app.getState().local.device, app };
}

/** Has the service know these versions, and no others. */
function release(product: string, versions: Record<string, string>): void {
  const parts = Object.entries(versions).map(([item, version]) => ({
    item,
    version,
    versionTxt: version,
  }));
  service.production.of(firmwareArea).latest.clear();
  service.production.of(firmwareArea).latest.set(product, parts);
}

const asked = () => {
  const sent = service.journal.findLast(({ path }) => path.includes('/firmwares/'));
  const { pathname, searchParams } = new URL(sent?.path ?? '', 'http://service');
  return [pathname.split('/').at(-3), ...searchParams.getAll('item')].join(' ');
};

describe('the firmware check', () => {
  /** Product id, name, installed firmware, and what the service is asked for. */
  const worn = {
    halvo: [
      ...(['halvo', 'Halvo 3F2A', 'A1.7R2.1T1.2B4.3H1.0'] as const),
      'Halvo Apollo~1.7.43 Picture~2.1 TouchPanel~1.2 Heartrate~1.0',
    ],
    pemra4: [
      ...(['pemra4', 'Pemra4 2B77', 'N1.2R1.0T1.1'] as const),
      'Pemra4 Nordic~1.2.0 Picture~1.0 TouchPanel~1.1',
    ],
    pemra4hr: [
      ...(['pemra4hr', 'Pemra4HR 6A08', 'N1.2R1.0T1.1H1.3'] as const),
      'Pemra4HR Nordic~1.2.0 Picture~1.0 TouchPanel~1.1 Heartrate~1.3',
    ],
    dashel2: ['dashel2', 'Dashel2 7C40', 'X_V1.10.0_Y', 'Dashel2 MTK~1.10.0'],
    corvik4: ['corvik4', 'Corvik4 9B1C', 'CK4_V1.9.9_R1', 'Corvik4 MTK~1.9.9'],
    virell: [
      ...(['virell', 'Virell 83E1', '104.3.0'] as const),
      'Virell bin~104.3.0 dat~104.3.0 manifest~104.3.0',
    ],
    virellPlus: [
      ...(['virellPlus', 'Virell+ 07DE', '15'] as const),
      'VirellPlus bin~1.1.5 dat~1.1.5 manifest~1.1.5',
    ],
    'virellPlus of the later series': [
      ...(['virellPlus', 'Virell+ 5150', '15'] as const),
      'VirellPlus4100 bin~1.1.5 dat~1.1.5 manifest~1.1.5',
    ],
    oryne: ['oryne', 'Oryne_1BLE_5C11', '4', 'Oryne PixArt~0'],
  } as const;

  it.each<[keyof typeof worn, Record<string, string>, string | undefined]>([
    ['halvo', { Apollo: '1.7.44' }, 'version 1.7(44)'],
    ['halvo', { Apollo: '1.7.43', TouchPanel: '1.2.0' }, undefined],
    ['halvo', { Apollo: '2.0.0' }, 'version 2.0'],
    ['halvo', { Apollo: '1.7.0', Picture: '2.2.0' }, 'version 1.7'],
    ['pemra4', { Nordic: '1.2.9', TouchPanel: '1.9.0' }, undefined],
    ['pemra4', { Nordic: '1.3.0' }, 'version 1.3'],
    ['pemra4hr', { Nordic: '1.2.9', TouchPanel: '1.9.0' }, 'version 1.2'],
    ['dashel2', { MTK: '1.9.9' }, undefined],
    ['dashel2', { MTK: '1.10.01' }, 'V1.10.1'],
    ['corvik4', { MTK: '1.10.0' }, 'V1.10.0'],
    ['virell', { bin: '104.2.9' }, undefined],
    ['virell', { bin: '105.0.0' }, 'v1.2.05'],
    ['virellPlus', { bin: '1.6' }, 'V1.6'],
    ['virellPlus of the later series', { bin: '1.5' }, undefined],
    ['oryne', { PixArt: '1.0.4' }, '1'],
  ])('a %s that could have %o is offered %s', async (which, latest, text) => {
    const [productId, name, firmware, question] = worn[which];
    const { offer } = await wear(productId, name, firmware);
    release(question.split(' ')[0] ?? '', latest);
    await checkFotaVersion(productId);
    expect([asked(), offer().versionTxt, Boolean(offer().fota)]).toEqual([
      question,
      text,
      text !== undefined,
    ]);
  });

  it('tells the service what is installed, and withdraws an offer only when it knows better', async () => {
    const { device, offer } = await wear('corvik4', 'Corvik4 9B1C', 'CK4_V1.9.9_R1');
    expect(await checkFotaVersion('corvik4')).toEqual({ type: 'corvik4', fota: offer().fota });
    expect(offer().versionTxt).toBe('V1.12.0');
    await vi.waitFor(() =>
      expect(service.journal.find(({ method }) => method === 'PUT')?.body).toEqual({
        firmwares: [{ item: 'MTK', version: '1.9.9' }],
      }),
    );
    device.memory.firmware = 'CK4_V1.12.0_R1';
    service.faults.push({ path: '/versions/last', answer: 'page' });
    expect(await checkFotaVersion('corvik4')).toBeUndefined();
    expect(offer().versionTxt).toBe('V1.12.0');
    expect(await checkFotaVersion('corvik4')).toEqual({ type: 'corvik4', fota: undefined });
    expect(offer()).toMatchObject({ fota: undefined, versionTxt: undefined });
  });

  it('asks nobody without a device', async () => {
    await wear('corvik4', 'Corvik4 9B1C', 'CK4_V1.9.9_R1');
    await ble.unPair('away');
    service.journal.length = 0;
    expect(await checkFotaVersion('corvik4')).toBeUndefined();
    expect(service.journal).toEqual([]);
  });
});

it('earbuds are offered an update until it is noted, and again never, though they were deleted', async () => {
  const { device, offer, app } = await wear('oryne', 'Oryne_2209', '4');
  await app.signIn(ada.id, service.production.signIn(ada.id).access_token);
  await checkFotaVersion('oryne');
  expect(offer()).toMatchObject({ versionTxt: '1', version: '1.0.5' });

  expect(await updateOryneFirmwareVersion(device.mac, '1.0.5')).toBe(true);
  service.production.of(pairingArea).registered.clear();
  expect(await getOryneFirmwareVersion(device.mac)).toBe('1.0.5');
  app.dispatch(AppActions.device.update({ fota: undefined }));
  await checkFotaVersion('oryne');
  expect(offer().fota).toBeUndefined();
});

it.each([
  ['A1.7B4.4', true, undefined],
  ['A1.7B4.3', undefined, 'version 2.0(57)'],
])('a Halvo with %s sets its hands by itself: %s', async (firmware, answer, text) => {
  const { offer } = await wear('halvo', 'Halvo 3F2A', firmware);
  expect([await isSeniorVersion(), await checkHalvoVersion()]).toEqual([answer ?? false, answer]);
  expect(offer().versionTxt).toBe(text);
  expect(service.journal).toHaveLength(text ? 1 : 0);
  service.faults.push({ path: '/versions/last', answer: 503 });
  expect(await checkHalvoVersion()).toBe(answer ?? false);
});

it.each<[string, () => Promise<unknown>]>([
  ['firmware', () => checkFotaVersion('halvo')],
  ['hands', checkHalvoVersion],
])("what a check of a Halvo's %s finds is not offered to the next watch", async (_, check) => {
  const { offer } = await wear('halvo', 'Halvo 3F2A', 'A1.7R2.1T1.2B4.3H1.0');
  const late = service.hold('/versions/last');
  const checked = check();
  await late.reached;
  await ble.connect({ device: thePhone().devices.get('Corvik4 9B1C').paired, log: 'test' });
  late.release();
  await checked;
  expect([offer().type, offer().fota]).toEqual(['corvik4', undefined]);
});

it('a transfer tells its progress now and then, and its first result', async () => {
  const { device } = await wear('virellPlus', 'Virell+ 07DE', '15');
  const told: unknown[] = [];
  device.behave({ transferCode: 3 });
  const info = { firmwares: [{ item: 'bin', version: '1.6' }] };
  await ble.fota({
    filePath: '/cache/package.zip',
    info,
    progressCb: ({ progress }) => told.push(progress),
    resultCb: (isInstalled) => told.push(isInstalled),
  });
  await vi.waitFor(() => expect(told).toContain(false));
  thePhone().emit('FotaProtocolModule', 'FotaEvent', {
    type: FotaEventType.RESULT,
    event: { code: 0 },
  });
  expect(told).toEqual([0, false]);
});

it('a transfer that was cut off never hears of the end of the next one', async () => {
  const { device } = await wear('virellPlus', 'Virell+ 07DE', '15');
  const ended: string[] = [];
  const transfer = (name: string) =>
    ble.fota({ filePath: '/cache/package.zip', info: {}, resultCb: () => ended.push(name) });
  device.nextCall('never answers', 'fota');
  await transfer('first');
  await transfer('second');
  await vi.waitFor(() => expect(ended).toEqual(['second']));
});
