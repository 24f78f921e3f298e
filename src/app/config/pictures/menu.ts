/*
 * Groups the side menu pictures by product; callers must use the exported name exactly as it is
 * spelled here.
 */
import earphones from '@/static/iotImages/sideSlider/earphones.svg';
import ebrolt from '@/static/iotImages/sideSlider/ebrolt.svg';
import faleno from '@/static/iotImages/sideSlider/faleno.svg';
import smartwatches from '@/static/iotImages/sideSlider/smartwatches.svg';
import tarvel from '@/static/iotImages/sideSlider/tarvel.svg';

export const sideSilderImages = { earphones, ebrolt, faleno, tarvel, smartwatches };
