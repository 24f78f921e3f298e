import { convertToProductNameByType } from '@/app/utils/models/modelNames';
import { tripleFunction } from '@/app/utils/wrappers/tripleFunction';
import { canActive } from '@/device/canActive';
import { DeviceInfoProtocol } from '@/device/protocols/deviceInfo/DeviceInfoProtocol';
import { FotaProtocol } from '@/device/protocols/firmware/FotaProtocol';
import { halvoItems, halvoVersion } from './families/lettered';
import { getLatestFirmwares, offerIn } from './firmwareService';
import { offerTaker } from './offerTaker';

/** The last version and build that can't yet set the hands by themselves. */
const lastWithout: Record<string, [main: number, build: number] | undefined> = {
  HalvoRegular: [1.7, 4.3],
  HalvoPetite: [1, 3.4],
};

function adjustsItsHands(model: string, firmware: string): boolean {
  const last = lastWithout[model];
  if (!last) return false;
  const { main, build } = halvoVersion(firmware);
  return main > last[0] || (main === last[0] && build > last[1]);
}

/** Whether the connected Halvo is new enough to set its hands by itself. */
export const isSeniorVersion = canActive(async (): Promise<boolean> => {
  try {
    const firmware = await FotaProtocol.getFirmwareVersion();
    const { model } = await DeviceInfoProtocol.getDeviceInfo();
    return adjustsItsHands(model, firmware);
  } catch {
    return false;
  }
}, 'IFotaProtocol');

/** What `tripleFunction` answers after its last failure is no answer of the watch. */
async function asked<Answer>(operation: () => Promise<Answer>): Promise<Answer> {
  const answer = await tripleFunction(operation);
  if (answer === null || answer instanceof Error) throw new Error('The watch does not answer');
  return answer;
}

/** As above; a Halvo that is too old is offered the latest firmware, and the answer is then nothing. */
export const checkHalvoVersion = canActive(async (): Promise<boolean | undefined> => {
  const offer = offerTaker();
  try {
    const firmware = await asked(() => FotaProtocol.getFirmwareVersion());
    const { model } = await asked(() => DeviceInfoProtocol.getDeviceInfo());
    if (adjustsItsHands(model, firmware)) return true;

    const product = convertToProductNameByType(model);
    const latest = offerIn(await getLatestFirmwares(product, halvoItems(firmware)));
    const first = latest?.firmwares[0];
    if (!first) return false;
    const build = Number(first.md5) > 0 ? `(${first.md5.replace('.', '')})` : '';
    const versionTxt = `version ${first.versionTxt}${build}`;
    return offer({ fota: latest, versionTxt }) ? undefined : false;
  } catch {
    return false;
  }
}, 'IFotaProtocol');
