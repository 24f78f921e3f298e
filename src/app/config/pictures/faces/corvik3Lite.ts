import face1 from '@/static/watchface/presets/corvik3Lite/1.svg';
import face2 from '@/static/watchface/presets/corvik3Lite/2.svg';
import face3 from '@/static/watchface/presets/corvik3Lite/3.svg';
import face4 from '@/static/watchface/presets/corvik3Lite/4.svg';
import face5 from '@/static/watchface/presets/corvik3Lite/5.svg';
import face6 from '@/static/watchface/presets/corvik3Lite/6.svg';
import face7 from '@/static/watchface/presets/corvik3Lite/7.svg';
import face8 from '@/static/watchface/presets/corvik3Lite/8.svg';
import face9 from '@/static/watchface/presets/corvik3Lite/9.svg';
import face10 from '@/static/watchface/presets/corvik3Lite/10.svg';
import face11 from '@/static/watchface/presets/corvik3Lite/11.svg';
import face12 from '@/static/watchface/presets/corvik3Lite/12.svg';
import face13 from '@/static/watchface/presets/corvik3Lite/13.svg';
import face14 from '@/static/watchface/presets/corvik3Lite/14.svg';

export const corvik3LiteFaces = [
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
];
