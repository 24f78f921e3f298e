import corvik3 from '@/static/devices/corvik3/product.svg';
import corvik3LinkConfirm from '@/static/devices/corvik3/linkConfirm.svg';
import corvik3Lite from '@/static/devices/corvik3Lite/product.svg';
import corvik3LiteLinkConfirm from '@/static/devices/corvik3Lite/linkConfirm.svg';
import corvik3LitePairingFailed from '@/static/devices/corvik3Lite/pairingFailed.svg';
import corvik3LiteUpdateFailed from '@/static/devices/corvik3Lite/updateFailed.svg';
import corvik3LiteUpdated from '@/static/devices/corvik3Lite/updated.svg';
import corvik3LiteUpdating from '@/static/devices/corvik3Lite/updating.svg';
import corvik3PairingFailed from '@/static/devices/corvik3/pairingFailed.svg';
import corvik3UpdateFailed from '@/static/devices/corvik3/updateFailed.svg';
import corvik3Updated from '@/static/devices/corvik3/updated.svg';
import corvik3Updating from '@/static/devices/corvik3/updating.svg';
import corvik4Lite from '@/static/devices/corvik4Lite/product.svg';
import corvik4LiteLinkConfirm from '@/static/devices/corvik4Lite/linkConfirm.svg';
import corvik4LitePairingFailed from '@/static/devices/corvik4Lite/pairingFailed.svg';
import corvik4LiteUpdateFailed from '@/static/devices/corvik4Lite/updateFailed.svg';
import corvik4LiteUpdated from '@/static/devices/corvik4Lite/updated.svg';
import corvik4LiteUpdating from '@/static/devices/corvik4Lite/updating.svg';
import dashel2 from '@/static/devices/dashel2/product.svg';
import dashel2FaceWithCode from '@/static/devices/dashel2/faceWithCode.svg';
import dashel2LinkConfirm from '@/static/devices/dashel2/linkConfirm.svg';
import halvo from '@/static/devices/halvo/product.svg';
import halvoFaceWithCode from '@/static/devices/halvo/faceWithCode.svg';
import halvoPairing from '@/static/devices/halvo/pairing.svg';
import halvoUpdateFailed from '@/static/devices/halvo/updateFailed.svg';
import halvoUpdated from '@/static/devices/halvo/updated.svg';
import halvoUpdating from '@/static/devices/halvo/updating.svg';
import oryne from '@/static/devices/oryne/product.svg';
import orynePaired from '@/static/devices/oryne/paired.svg';
import pemra4 from '@/static/devices/pemra4/product.svg';
import pemra4Paired from '@/static/devices/pemra4/paired.svg';
import pemra4Pairing from '@/static/devices/pemra4/pairing.svg';
import pemra4PairingFailed from '@/static/devices/pemra4/pairingFailed.svg';
import pemra4UpdateFailed from '@/static/devices/pemra4/updateFailed.svg';
import pemra4Updated from '@/static/devices/pemra4/updated.svg';
import pemra4Updating from '@/static/devices/pemra4/updating.svg';
import pemra4hr from '@/static/devices/pemra4hr/product.svg';
import tamsa from '@/static/devices/tamsa/product.svg';
import tamsaLinkConfirm from '@/static/devices/tamsa/linkConfirm.svg';
import tamsaPairingFailed from '@/static/devices/tamsa/pairingFailed.svg';
import tamsaPlus from '@/static/devices/tamsaPlus/product.svg';
import tamsaPlusLinkConfirm from '@/static/devices/tamsaPlus/linkConfirm.svg';
import tamsaPlusPairingFailed from '@/static/devices/tamsaPlus/pairingFailed.svg';
import tamsaPlusUpdateFailed from '@/static/devices/tamsaPlus/updateFailed.svg';
import tamsaPlusUpdated from '@/static/devices/tamsaPlus/updated.svg';
import tamsaPlusUpdating from '@/static/devices/tamsaPlus/updating.svg';
import tamsaUpdateFailed from '@/static/devices/tamsa/updateFailed.svg';
import tamsaUpdated from '@/static/devices/tamsa/updated.svg';
import tamsaUpdating from '@/static/devices/tamsa/updating.svg';
import virell from '@/static/devices/virell/product.svg';
import virellPaired from '@/static/devices/virell/paired.svg';
import virellPairing from '@/static/devices/virell/pairing.svg';
import virellPairingFailed from '@/static/devices/virell/pairingFailed.svg';
import virellPlus from '@/static/devices/virellPlus/product.svg';
import virellUpdateFailed from '@/static/devices/virell/updateFailed.svg';
import virellUpdated from '@/static/devices/virell/updated.svg';
import virellUpdating from '@/static/devices/virell/updating.svg';
import type { Picture } from './picture';

/** The pictures made for one watch or for the earbuds. */
export interface DevicePictures {
  product: Picture;
  /** The watch's face with the code to scan. */
  faceWithCode: Picture;
  linkConfirm: Picture;
  pairing: Picture;
  paired: Picture;
  pairingFailed: Picture;
  updating: Picture;
  updated: Picture;
  updateFailed: Picture;
}

/** A model that has no picture of its own for a state shows the product. */
const pictures = (product: Picture, own: Partial<DevicePictures> = {}): DevicePictures => ({
  product,
  faceWithCode: product,
  linkConfirm: product,
  pairing: product,
  paired: product,
  pairingFailed: product,
  updating: product,
  updated: product,
  updateFailed: product,
  ...own,
});

const ofPemra4 = {
  pairing: pemra4Pairing,
  paired: pemra4Paired,
  pairingFailed: pemra4PairingFailed,
  updating: pemra4Updating,
  updated: pemra4Updated,
  updateFailed: pemra4UpdateFailed,
};
const ofVirell = {
  pairing: virellPairing,
  paired: virellPaired,
  pairingFailed: virellPairingFailed,
  updating: virellUpdating,
  updated: virellUpdated,
  updateFailed: virellUpdateFailed,
};

export const devicePictures = {
  pemra4: pictures(pemra4, ofPemra4),
  pemra4hr: pictures(pemra4hr, ofPemra4),
  halvo: pictures(halvo, {
    faceWithCode: halvoFaceWithCode,
    linkConfirm: halvoPairing,
    pairing: halvoPairing,
    paired: halvoPairing,
    pairingFailed: halvoPairing,
    updating: halvoUpdating,
    updated: halvoUpdated,
    updateFailed: halvoUpdateFailed,
  }),
  dashel2: pictures(dashel2, {
    faceWithCode: dashel2FaceWithCode,
    linkConfirm: dashel2LinkConfirm,
    pairing: dashel2LinkConfirm,
    paired: dashel2LinkConfirm,
    pairingFailed: dashel2LinkConfirm,
  }),
  virell: pictures(virell, ofVirell),
  virellPlus: pictures(virellPlus, ofVirell),
  corvik3: pictures(corvik3, {
    linkConfirm: corvik3LinkConfirm,
    pairing: corvik3LinkConfirm,
    pairingFailed: corvik3PairingFailed,
    updating: corvik3Updating,
    updated: corvik3Updated,
    updateFailed: corvik3UpdateFailed,
  }),
  corvik3Lite: pictures(corvik3Lite, {
    linkConfirm: corvik3LiteLinkConfirm,
    pairing: corvik3LiteLinkConfirm,
    pairingFailed: corvik3LitePairingFailed,
    updating: corvik3LiteUpdating,
    updated: corvik3LiteUpdated,
    updateFailed: corvik3LiteUpdateFailed,
  }),
  corvik4Lite: pictures(corvik4Lite, {
    linkConfirm: corvik4LiteLinkConfirm,
    pairing: corvik4LiteLinkConfirm,
    pairingFailed: corvik4LitePairingFailed,
    updating: corvik4LiteUpdating,
    updated: corvik4LiteUpdated,
    updateFailed: corvik4LiteUpdateFailed,
  }),
  tamsa: pictures(tamsa, {
    linkConfirm: tamsaLinkConfirm,
    pairing: tamsaLinkConfirm,
    pairingFailed: tamsaPairingFailed,
    updating: tamsaUpdating,
    updated: tamsaUpdated,
    updateFailed: tamsaUpdateFailed,
  }),
  tamsaPlus: pictures(tamsaPlus, {
    linkConfirm: tamsaPlusLinkConfirm,
    pairing: tamsaPlusLinkConfirm,
    pairingFailed: tamsaPlusPairingFailed,
    updating: tamsaPlusUpdating,
    updated: tamsaPlusUpdated,
    updateFailed: tamsaPlusUpdateFailed,
  }),
  oryne: pictures(oryne, { paired: orynePaired, updated: orynePaired }),
} as const;
