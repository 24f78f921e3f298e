import face1 from '@/static/watchface/presets/tamsa/1.svg';
import face2 from '@/static/watchface/presets/tamsa/2.svg';
import face3 from '@/static/watchface/presets/tamsa/3.svg';
import face4 from '@/static/watchface/presets/tamsa/4.svg';
import face5 from '@/static/watchface/presets/tamsa/5.svg';
import face6 from '@/static/watchface/presets/tamsa/6.svg';
import face7 from '@/static/watchface/presets/tamsa/7.svg';
import face8 from '@/static/watchface/presets/tamsa/8.svg';
import face9 from '@/static/watchface/presets/tamsa/9.svg';
import face10 from '@/static/watchface/presets/tamsa/10.svg';

export const tamsaFaces = [face1, face2, face3, face4, face5, face6, face7, face8, face9, face10];
