import black6 from '@/static/watchface/corvikFace/dials/watchdail_black6.svg';
import black1 from '@/static/watchface/corvikFace/dials/watchdail_black1.svg';
import black2 from '@/static/watchface/corvikFace/dials/watchdail_black2.svg';
import black3 from '@/static/watchface/corvikFace/dials/watchdail_black3.svg';
import black4 from '@/static/watchface/corvikFace/dials/watchdail_black4.svg';
import black5 from '@/static/watchface/corvikFace/dials/watchdail_black5.svg';
import blue1 from '@/static/watchface/corvikFace/dials/watchdail_blue1.svg';
import blue2 from '@/static/watchface/corvikFace/dials/watchdail_blue2.svg';
import blue3 from '@/static/watchface/corvikFace/dials/watchdail_blue3.svg';
import blue4 from '@/static/watchface/corvikFace/dials/watchdail_blue4.svg';
import blue5 from '@/static/watchface/corvikFace/dials/watchdail_blue5.svg';
import blue6 from '@/static/watchface/corvikFace/dials/watchdail_blue6.svg';
import green1 from '@/static/watchface/corvikFace/dials/watchdail_green1.svg';
import green2 from '@/static/watchface/corvikFace/dials/watchdail_green2.svg';
import green3 from '@/static/watchface/corvikFace/dials/watchdail_green3.svg';
import green4 from '@/static/watchface/corvikFace/dials/watchdail_green4.svg';
import green5 from '@/static/watchface/corvikFace/dials/watchdail_green5.svg';
import green6 from '@/static/watchface/corvikFace/dials/watchdail_green6.svg';
import pink1 from '@/static/watchface/corvikFace/dials/watchdail_pink1.svg';
import pink2 from '@/static/watchface/corvikFace/dials/watchdail_pink2.svg';
import pink3 from '@/static/watchface/corvikFace/dials/watchdail_pink3.svg';
import pink4 from '@/static/watchface/corvikFace/dials/watchdail_pink4.svg';
import pink5 from '@/static/watchface/corvikFace/dials/watchdail_pink5.svg';
import pink6 from '@/static/watchface/corvikFace/dials/watchdail_pink6.svg';
import red1 from '@/static/watchface/corvikFace/dials/watchdail_red1.svg';
import red2 from '@/static/watchface/corvikFace/dials/watchdail_red2.svg';
import red3 from '@/static/watchface/corvikFace/dials/watchdail_red3.svg';
import red4 from '@/static/watchface/corvikFace/dials/watchdail_red4.svg';
import red5 from '@/static/watchface/corvikFace/dials/watchdail_red5.svg';
import red6 from '@/static/watchface/corvikFace/dials/watchdail_red6.svg';

/** Six for each colour; the designs keep their positions. */
export const corvik3Dials = [
  black6,
  black1,
  black2,
  black3,
  black4,
  black5,
  blue1,
  blue2,
  blue3,
  blue4,
  blue5,
  blue6,
  green1,
  green2,
  green3,
  green4,
  green5,
  green6,
  pink1,
  pink2,
  pink3,
  pink4,
  pink5,
  pink6,
  red1,
  red2,
  red3,
  red4,
  red5,
  red6,
];
