import face1 from '@/static/watchface/presets/halvo/1.svg';
import face2 from '@/static/watchface/presets/halvo/2.svg';
import face3 from '@/static/watchface/presets/halvo/3.svg';
import face4 from '@/static/watchface/presets/halvo/4.svg';
import face5 from '@/static/watchface/presets/halvo/5.svg';
import face6 from '@/static/watchface/presets/halvo/6.svg';
import face7 from '@/static/watchface/presets/halvo/7.svg';
import face8 from '@/static/watchface/presets/halvo/8.svg';
import face9 from '@/static/watchface/presets/halvo/9.svg';
import face10 from '@/static/watchface/presets/halvo/10.svg';
import face11 from '@/static/watchface/presets/halvo/11.svg';
import face12 from '@/static/watchface/presets/halvo/12.svg';
import face13 from '@/static/watchface/presets/halvo/13.svg';
import face14 from '@/static/watchface/presets/halvo/14.svg';
import face15 from '@/static/watchface/presets/halvo/15.svg';
import face16 from '@/static/watchface/presets/halvo/16.svg';
import face17 from '@/static/watchface/presets/halvo/17.svg';
import face18 from '@/static/watchface/presets/halvo/18.svg';
import face19 from '@/static/watchface/presets/halvo/19.svg';
import face20 from '@/static/watchface/presets/halvo/20.svg';
import face21 from '@/static/watchface/presets/halvo/21.svg';
import face22 from '@/static/watchface/presets/halvo/22.svg';
import face23 from '@/static/watchface/presets/halvo/23.svg';
import face24 from '@/static/watchface/presets/halvo/24.svg';

export const halvoFaces = [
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
  face20,
  face21,
  face22,
  face23,
  face24,
];
