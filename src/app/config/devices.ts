import {
  devicePictures,
  earbudsPictures,
  scalePictures,
  type DevicePictures,
  type Picture,
} from './pictures';
import type { ProductId } from './productIds';
import { products, type Product } from './products';

interface Pictures {
  source: Picture;
  confirm?: Picture;
  pair?: { wait: Picture; success: Picture; fail: Picture };
  update?: { updating: Picture; success: Picture; fail: Picture };
  warning?: Picture;
  setting?: Picture;
}

export type DeviceModelEntry = Pictures &
  Pick<Product, 'name'> &
  Partial<Pick<Product, 'productionName' | 'firmwareName' | 'type'>>;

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
  pemra4hr: { ...products.pemra4hr, ...plain(pemra4hr, pemra4) },
  dashel2: {
    ...products.dashel2,
    source: dashel2.product,
    confirm: dashel2.faceWithCode,
    pair: { wait: dashel2.linkConfirm, success: dashel2.linkConfirm, fail: dashel2.linkConfirm },
    update: { updating: dashel2.product, success: dashel2.product, fail: dashel2.product },
  },
  halvo: {
    ...products.halvo,
    source: halvo.product,
    confirm: halvo.faceWithCode,
    pair: { wait: halvo.pairing, success: halvo.pairing, fail: halvo.pairing },
    update: updateOf(halvo),
  },
  pemra4: { ...products.pemra4, ...plain(pemra4) },
  virell: { ...products.virell, ...plain(virell) },
  corvik3: { ...products.corvik3, ...confirming(corvik3) },
  corvik3Lite: { ...products.corvik3Lite, ...confirming(devicePictures.corvik3Lite) },
  tamsa: { ...products.tamsa, ...confirming(devicePictures.tamsa) },
  oryne: {
    ...products.oryne,
    source: oryne.product,
    confirm: oryne.product,
    pair: { wait: oryne.product, success: oryne.paired, fail: oryne.product },
    update: { updating: oryne.product, success: oryne.paired, fail: oryne.product },
    warning: earbudsPictures.warning,
    setting: earbudsPictures.settings,
  },
  virellPlus: { ...products.virellPlus, ...plain(virellPlus, virell) },
  corvik4: { ...products.corvik4, ...confirming(corvik3) },
  corvik4Lite: { ...products.corvik4Lite, ...confirming(devicePictures.corvik4Lite) },
  tamsaPlus: { ...products.tamsaPlus, ...confirming(devicePictures.tamsaPlus) },
  tarvel: { name: 'Tarvel', source: scalePictures.bmi },
  default: {
    name: 'default',
    productionName: 'default',
    firmwareName: 'default',
    type: products.dashel2.type,
    source: dashel2.product,
    confirm: dashel2.faceWithCode,
  },
};

/** The products with their pictures, and the scale. An id that comes from a record or a service may have no row. */
export const devices: typeof entries & Readonly<Record<string, DeviceModelEntry | undefined>> =
  entries;
