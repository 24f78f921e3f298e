import face1 from '@/static/watchface/presets/tamsaPlus/1.svg';
import face2 from '@/static/watchface/presets/tamsaPlus/2.svg';
import face3 from '@/static/watchface/presets/tamsaPlus/3.svg';
import face4 from '@/static/watchface/presets/tamsaPlus/4.svg';
import face5 from '@/static/watchface/presets/tamsaPlus/5.svg';

export const tamsaPlusFaces = [face1, face2, face3, face4, face5];
