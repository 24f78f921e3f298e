import blue1 from '@/static/watchface/corvikFace/hand/pointer_blue1.svg';
import red2 from '@/static/watchface/corvikFace/hand/pointer_red2.svg';
import green1 from '@/static/watchface/corvikFace/hand/pointer_green1.svg';
import yellow2 from '@/static/watchface/corvikFace/hand/pointer_yellow2.svg';
import pink1 from '@/static/watchface/corvikFace/hand/pointer_pink1.svg';
import yellowish2 from '@/static/watchface/corvikFace/hand/pointer_yellowish2.svg';
import blue2 from '@/static/watchface/corvikFace/hand/pointer_blue2.svg';
import green2 from '@/static/watchface/corvikFace/hand/pointer_green2.svg';
import pink2 from '@/static/watchface/corvikFace/hand/pointer_pink2.svg';
import red1 from '@/static/watchface/corvikFace/hand/pointer_red1.svg';
import yellow1 from '@/static/watchface/corvikFace/hand/pointer_yellow1.svg';
import yellowish1 from '@/static/watchface/corvikFace/hand/pointer_yellowish1.svg';
import hour from '@/static/watchface/hand/hour.svg';
import minute from '@/static/watchface/hand/min.svg';
import second from '@/static/watchface/hand/sec.svg';

/** Whole pairs of hands, in the order in which the watch counts them. */
export const corvik3Hands = [
  blue1,
  red2,
  green1,
  yellow2,
  pink1,
  yellowish2,
  blue2,
  green2,
  pink2,
  red1,
  yellow1,
  yellowish1,
];

export const halvoHands = { hour, minute, second };
