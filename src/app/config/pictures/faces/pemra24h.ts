import face1 from '@/static/watchface/presets/pemra/24h/1.svg';
import face2 from '@/static/watchface/presets/pemra/24h/2.svg';
import face3 from '@/static/watchface/presets/pemra/24h/3.svg';
import face4 from '@/static/watchface/presets/pemra/24h/4.svg';
import face5 from '@/static/watchface/presets/pemra/24h/5.svg';
import face9 from '@/static/watchface/presets/pemra/24h/9.svg';
import face10 from '@/static/watchface/presets/pemra/24h/10.svg';
import face11 from '@/static/watchface/presets/pemra/24h/11.svg';
import face12 from '@/static/watchface/presets/pemra/24h/12.svg';
import face13 from '@/static/watchface/presets/pemra/24h/13.svg';
import face14 from '@/static/watchface/presets/pemra/24h/14.svg';
import face15 from '@/static/watchface/presets/pemra/24h/15.svg';
import face16 from '@/static/watchface/presets/pemra/24h/16.svg';
import face17 from '@/static/watchface/presets/pemra/24h/17.svg';
import face1001 from '@/static/watchface/presets/pemra/24h/1001.svg';
import face1002 from '@/static/watchface/presets/pemra/24h/1002.svg';
import face1003 from '@/static/watchface/presets/pemra/24h/1003.svg';
import face1004 from '@/static/watchface/presets/pemra/24h/1004.svg';
import face1005 from '@/static/watchface/presets/pemra/24h/1005.svg';
import face1006 from '@/static/watchface/presets/pemra/24h/1006.svg';
import face1007 from '@/static/watchface/presets/pemra/24h/1007.svg';
import face1008 from '@/static/watchface/presets/pemra/24h/1008.svg';
import face1009 from '@/static/watchface/presets/pemra/24h/1009.svg';
import face1010 from '@/static/watchface/presets/pemra/24h/1010.svg';
import face1011 from '@/static/watchface/presets/pemra/24h/1011.svg';
import face1012 from '@/static/watchface/presets/pemra/24h/1012.svg';
import face1013 from '@/static/watchface/presets/pemra/24h/1013.svg';
import face1014 from '@/static/watchface/presets/pemra/24h/1014.svg';
import face1015 from '@/static/watchface/presets/pemra/24h/1015.svg';
import face1016 from '@/static/watchface/presets/pemra/24h/1016.svg';
import face1017 from '@/static/watchface/presets/pemra/24h/1017.svg';

/** By the number that the band knows the face by; from 1001 on they are upright. */
export const pemra24hFaces = {
  1: face1,
  2: face2,
  3: face3,
  4: face4,
  5: face5,
  9: face9,
  10: face10,
  11: face11,
  12: face12,
  13: face13,
  14: face14,
  15: face15,
  16: face16,
  17: face17,
  1001: face1001,
  1002: face1002,
  1003: face1003,
  1004: face1004,
  1005: face1005,
  1006: face1006,
  1007: face1007,
  1008: face1008,
  1009: face1009,
  1010: face1010,
  1011: face1011,
  1012: face1012,
  1013: face1013,
  1014: face1014,
  1015: face1015,
  1016: face1016,
  1017: face1017,
};
