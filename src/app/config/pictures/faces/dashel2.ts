import face1 from '@/static/watchface/presets/dashel2/1.svg';
import face2 from '@/static/watchface/presets/dashel2/2.svg';
import face3 from '@/static/watchface/presets/dashel2/3.svg';
import face4 from '@/static/watchface/presets/dashel2/4.svg';
import face5 from '@/static/watchface/presets/dashel2/5.svg';
import face6 from '@/static/watchface/presets/dashel2/6.svg';
import face7 from '@/static/watchface/presets/dashel2/7.svg';
import face8 from '@/static/watchface/presets/dashel2/8.svg';
import face9 from '@/static/watchface/presets/dashel2/9.svg';
import face10 from '@/static/watchface/presets/dashel2/10.svg';
import face11 from '@/static/watchface/presets/dashel2/11.svg';
import face12 from '@/static/watchface/presets/dashel2/12.svg';
import face13 from '@/static/watchface/presets/dashel2/13.svg';
import face14 from '@/static/watchface/presets/dashel2/14.svg';
import face15 from '@/static/watchface/presets/dashel2/15.svg';
import face16 from '@/static/watchface/presets/dashel2/16.svg';
import face17 from '@/static/watchface/presets/dashel2/17.svg';
import face18 from '@/static/watchface/presets/dashel2/18.svg';
import face19 from '@/static/watchface/presets/dashel2/19.svg';

export const dashel2Faces = [
  face1,
  face2,
  face3,
  face4,
  face5,
  face6,
  face7,
  face8,
  face9,
  face10,
  face11,
  face12,
  face13,
  face14,
  face15,
  face16,
  face17,
  face18,
  face19,
];
