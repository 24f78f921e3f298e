import face1 from '@/static/watchface/presets/corvik3/1.svg';
import face2 from '@/static/watchface/presets/corvik3/2.svg';
import face3 from '@/static/watchface/presets/corvik3/3.svg';
import face4 from '@/static/watchface/presets/corvik3/4.svg';
import face5 from '@/static/watchface/presets/corvik3/5.svg';
import face6 from '@/static/watchface/presets/corvik3/6.svg';
import face7 from '@/static/watchface/presets/corvik3/7.svg';
import face8 from '@/static/watchface/presets/corvik3/8.svg';
import face9 from '@/static/watchface/presets/corvik3/9.svg';
import face10 from '@/static/watchface/presets/corvik3/10.svg';
import face11 from '@/static/watchface/presets/corvik3/11.svg';
import face12 from '@/static/watchface/presets/corvik3/12.svg';
import face13 from '@/static/watchface/presets/corvik3/13.svg';

export const corvik3Faces = [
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
];
