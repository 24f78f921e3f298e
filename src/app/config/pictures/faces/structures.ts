import struct1 from '@/static/watchface/structure/struct1.svg';
import struct2 from '@/static/watchface/structure/struct2.svg';
import struct5 from '@/static/watchface/structure/struct5.svg';
import struct3 from '@/static/watchface/structure/struct3.svg';
import struct4 from '@/static/watchface/structure/struct4.svg';

/** In the order of the structures that people choose from. */
export const structurePictures = [struct1, struct2, struct5, struct3, struct4];
