/*
 * Gathers the pictures for choosing, pairing and setting up a watch or earbuds. Each model in
 * setupTipPictures has the same shape, a face and two pages split by platform, so a page can read
 * it by model, step and platform without special cases. Where models share a page, the same import
 * is used twice: corvik3Lite takes setup2 from corvik3, and corvik4Lite takes setup1 from it.
 * Replacing such a file changes both models.
 */
import watch from '@/static/devices/corvik3/product.svg';
import earbuds from '@/static/devices/oryne/product.svg';
import button from '@/static/pair/choice-button.svg';
import face from '@/static/pair/corvik3/face.svg';
import setup1 from '@/static/pair/corvik3/setup1.svg';
import setup1Android from '@/static/pair/corvik3/setup1-android.svg';
import setup2 from '@/static/pair/corvik3/setup2.svg';
import setup2Android from '@/static/pair/corvik3/setup2-android.svg';
import corvik3LiteFace from '@/static/pair/corvik3Lite/face.svg';
import corvik3LiteSetup1 from '@/static/pair/corvik3Lite/setup1.svg';
import corvik3LiteSetup1Android from '@/static/pair/corvik3Lite/setup1-android.svg';
import corvik4LiteFace from '@/static/pair/corvik4Lite/face.svg';
import corvik4LiteSetup2 from '@/static/pair/corvik4Lite/setup2.svg';
import corvik4LiteSetup2Android from '@/static/pair/corvik4Lite/setup2-android.svg';
import warning from '@/static/pair/oryne/oryne_warning.svg';
import settings from '@/static/pair/oryne/settings.svg';
import tamsaFace from '@/static/pair/tamsa/face.svg';
import tamsaSetup1 from '@/static/pair/tamsa/setup1.svg';
import tamsaSetup2 from '@/static/pair/tamsa/setup2.svg';
import tamsaSetup2Android from '@/static/pair/tamsa/setup2-android.svg';
import tamsaPlusFace from '@/static/pair/tamsaPlus/face.svg';
import tamsaPlusSetup1 from '@/static/pair/tamsaPlus/setup1.svg';
import tamsaPlusSetup2 from '@/static/pair/tamsaPlus/setup2.svg';
import tamsaPlusSetup2Android from '@/static/pair/tamsaPlus/setup2-android.svg';
import android from '@/static/Phone/bluetooth-android.svg';
import ios from '@/static/Phone/bluetooth-ios.svg';

/**
 * The earbuds have no entry in setupTipPictures and use these two pictures instead.
 */
export const earbudsPictures = { warning, settings };

/**
 * Both products come from the devices folder, while the button is one picture shared by the
 * choices.
 */
export const choicePictures = { earbuds, watch, button };

/**
 * Keyed by platform like the setup pages, where tamsa and tamsaPlus give one setup1 picture under
 * both keys so that the lookup still works.
 */
export const bluetoothConfirmPictures = { android, ios };

/** The three pages after pairing: the watch, then two pages of the phone’s own settings. */
export const setupTipPictures = {
  corvik3: {
    face,
    setup1: { ios: setup1, android: setup1Android },
    setup2: { ios: setup2, android: setup2Android },
  },
  corvik3Lite: {
    face: corvik3LiteFace,
    setup1: { ios: corvik3LiteSetup1, android: corvik3LiteSetup1Android },
    setup2: { ios: setup2, android: setup2Android },
  },
  corvik4Lite: {
    face: corvik4LiteFace,
    setup1: { ios: setup1, android: setup1Android },
    setup2: { ios: corvik4LiteSetup2, android: corvik4LiteSetup2Android },
  },
  tamsa: {
    face: tamsaFace,
    setup1: { ios: tamsaSetup1, android: tamsaSetup1 },
    setup2: { ios: tamsaSetup2, android: tamsaSetup2Android },
  },
  tamsaPlus: {
    face: tamsaPlusFace,
    setup1: { ios: tamsaPlusSetup1, android: tamsaPlusSetup1 },
    setup2: { ios: tamsaPlusSetup2, android: tamsaPlusSetup2Android },
  },
};
