import hasDialBlue from '@/static/nightmode/hasDialBlue.svg';
import hasDialGreen from '@/static/nightmode/hasDialGreen.svg';
import hasDialWhite from '@/static/nightmode/hasDialWhite.svg';
import noDialBlue from '@/static/nightmode/noDialBlue.svg';
import noDialGreen from '@/static/nightmode/noDialGreen.svg';
import noDialWhite from '@/static/nightmode/noDialWhite.svg';

export const nightModePictures = {
  hasDialBlue,
  hasDialWhite,
  hasDialGreen,
  noDialBlue,
  noDialWhite,
  noDialGreen,
};
