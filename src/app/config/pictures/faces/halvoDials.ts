import dial1 from '@/static/watchface/dials/Artboard1.svg';
import dial2 from '@/static/watchface/dials/Artboard2.svg';
import dial3 from '@/static/watchface/dials/Artboard3.svg';
import dial4 from '@/static/watchface/dials/Artboard4.svg';
import dial5 from '@/static/watchface/dials/Artboard5.svg';
import dial6 from '@/static/watchface/dials/Artboard6.svg';
import dial7 from '@/static/watchface/dials/Artboard7.svg';
import dial8 from '@/static/watchface/dials/Artboard8.svg';
import dial9 from '@/static/watchface/dials/Artboard9.svg';
import dial10 from '@/static/watchface/dials/Artboard10.svg';
import dial11 from '@/static/watchface/dials/Artboard11.svg';
import dial12 from '@/static/watchface/dials/Artboard12.svg';
import dial13 from '@/static/watchface/dials/Artboard13.svg';
import dial14 from '@/static/watchface/dials/Artboard14.svg';
import dial15 from '@/static/watchface/dials/Artboard15.svg';
import dial16 from '@/static/watchface/dials/Artboard16.svg';
import dial17 from '@/static/watchface/dials/Artboard17.svg';
import dial18 from '@/static/watchface/dials/Artboard18.svg';
import dial19 from '@/static/watchface/dials/Artboard19.svg';
import dial20 from '@/static/watchface/dials/Artboard20.svg';
import dial21 from '@/static/watchface/dials/Artboard21.svg';
import dial22 from '@/static/watchface/dials/Artboard22.svg';
import dial23 from '@/static/watchface/dials/Artboard23.svg';
import dial24 from '@/static/watchface/dials/Artboard24.svg';
import dial25 from '@/static/watchface/dials/Artboard25.svg';
import dial26 from '@/static/watchface/dials/Artboard26.svg';
import dial27 from '@/static/watchface/dials/Artboard27.svg';
import dial28 from '@/static/watchface/dials/Artboard28.svg';
import dial29 from '@/static/watchface/dials/Artboard29.svg';
import dial30 from '@/static/watchface/dials/Artboard30.svg';
import dial31 from '@/static/watchface/dials/Artboard31.svg';
import dial32 from '@/static/watchface/dials/Artboard32.svg';

export const halvoDials = [
  dial1,
  dial2,
  dial3,
  dial4,
  dial5,
  dial6,
  dial7,
  dial8,
  dial9,
  dial10,
  dial11,
  dial12,
  dial13,
  dial14,
  dial15,
  dial16,
  dial17,
  dial18,
  dial19,
  dial20,
  dial21,
  dial22,
  dial23,
  dial24,
  dial25,
  dial26,
  dial27,
  dial28,
  dial29,
  dial30,
  dial31,
  dial32,
];
