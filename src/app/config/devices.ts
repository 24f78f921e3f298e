import { DeviceType } from './DeviceType';
import {
  devicePictures,
  earbudsPictures,
  scalePictures,
  type DevicePictures,
  type Picture,
} from './pictures';
import type { ProductId } from './productIds';

export interface DeviceModelEntry {
  /** As people read it. */
  name: string;
  productionName?: string;
  firmwareName?: string;
  /** What the native link module calls the model. */
  type?: DeviceType;
  source: Picture;
  confirm?: Picture;
  pair?: { wait: Picture; success: Picture; fail: Picture };
  update?: { updating: Picture; success: Picture; fail: Picture };
  warning?: Picture;
  setting?: Picture;
}

type Pictures = Omit<DeviceModelEntry, 'name' | 'productionName' | 'firmwareName' | 'type'>;

const { pemra4, pemra4hr, halvo, dashel2, virell, virellPlus, corvik3, oryne } = devicePictures;

const updateOf = ({ updating, updated, updateFailed }: DevicePictures) => ({
  updating,
  success: updated,
  fail: updateFailed,
});

/** A watch that shows its pairing on a picture of its own. */
const plain = (own: DevicePictures, steps = own): Pictures => ({
  source: own.product,
  confirm: own.product,
  pair: { wait: steps.pairing, success: steps.paired, fail: steps.pairingFailed },
  update: updateOf(steps),
});

/** A watch that asks its wearer to confirm the link. */
const confirming = (own: DevicePictures): Pictures => ({
  source: own.product,
  confirm: own.product,
  pair: { wait: own.linkConfirm, success: own.product, fail: own.pairingFailed },
  update: updateOf(own),
});

const entries: Record<ProductId | 'tarvel' | 'default', DeviceModelEntry> = {
  pemra4hr: {
    name: 'Pemra⁴HR',
    productionName: 'Pemra4HR',
    firmwareName: 'Pemra4HR',
    type: DeviceType.Pemra4Hr,
    ...plain(pemra4hr, pemra4),
  },
  dashel2: {
    name: 'Dashel²',
    productionName: 'Dashel2',
    firmwareName: 'Dashel2',
    type: DeviceType.Dashel,
    source: dashel2.product,
    confirm: dashel2.faceWithCode,
    pair: { wait: dashel2.linkConfirm, success: dashel2.linkConfirm, fail: dashel2.linkConfirm },
    update: { updating: dashel2.product, success: dashel2.product, fail: dashel2.product },
  },
  halvo: {
    name: 'Halvo',
    productionName: 'Halvo',
    firmwareName: 'HalvoRivanta',
    type: DeviceType.Halvo,
    source: halvo.product,
    confirm: halvo.faceWithCode,
    pair: { wait: halvo.pairing, success: halvo.pairing, fail: halvo.pairing },
    update: updateOf(halvo),
  },
  pemra4: {
    name: 'Pemra⁴',
    productionName: 'Pemra4',
    firmwareName: 'Pemra4',
    type: DeviceType.Pemra4,
    ...plain(pemra4),
  },
  virell: {
    name: 'Virell',
    productionName: 'Virell',
    firmwareName: 'Virell',
    type: DeviceType.Virell,
    ...plain(virell),
  },
  corvik3: {
    name: 'Corvik³',
    productionName: 'Corvik3',
    firmwareName: 'Corvik3',
    type: DeviceType.Corvik3,
    ...confirming(corvik3),
  },
  corvik3Lite: {
    name: 'Corvik³ Lite',
    productionName: 'Corvik3 Lite',
    firmwareName: 'Corvik3Lite',
    type: DeviceType.Corvik3Lite,
    ...confirming(devicePictures.corvik3Lite),
  },
  tamsa: {
    name: 'Tamsa',
    productionName: 'Tamsa',
    firmwareName: 'Tamsa',
    type: DeviceType.Tamsa,
    ...confirming(devicePictures.tamsa),
  },
  oryne: {
    name: 'Oryne',
    productionName: 'Oryne',
    firmwareName: 'Oryne',
    type: DeviceType.Oryne,
    source: oryne.product,
    confirm: oryne.product,
    pair: { wait: oryne.product, success: oryne.paired, fail: oryne.product },
    update: { updating: oryne.product, success: oryne.paired, fail: oryne.product },
    warning: earbudsPictures.warning,
    setting: earbudsPictures.settings,
  },
  virellPlus: {
    name: 'Virell+',
    productionName: 'Virell+',
    firmwareName: 'VirellPlus',
    type: DeviceType.VirellPlus,
    ...plain(virellPlus, virell),
  },
  corvik4: {
    name: 'Corvik⁴',
    productionName: 'Corvik4',
    firmwareName: 'Corvik4',
    type: DeviceType.Corvik4,
    ...confirming(corvik3),
  },
  corvik4Lite: {
    name: 'Corvik⁴ Lite',
    productionName: 'Corvik4Lite',
    firmwareName: 'Corvik4Lite',
    type: DeviceType.Corvik4Lite,
    ...confirming(devicePictures.corvik4Lite),
  },
  tamsaPlus: {
    name: 'Tamsa+',
    productionName: 'Tamsa+',
    firmwareName: 'TamsaPlus',
    type: DeviceType.TamsaPlus,
    ...confirming(devicePictures.tamsaPlus),
  },
  tarvel: { name: 'Tarvel', source: scalePictures.bmi },
  default: {
    name: 'default',
    productionName: 'default',
    firmwareName: 'default',
    type: DeviceType.Dashel,
    source: dashel2.product,
    confirm: dashel2.faceWithCode,
  },
};

/** The models by product id. An id that comes from a record or a service may have no row. */
export const devices: typeof entries & Readonly<Record<string, DeviceModelEntry | undefined>> =
  entries;
