import wallpaper1 from '@/static/watchface/wallpapers/pic_wallpapers1.svg';
import wallpaper2 from '@/static/watchface/wallpapers/pic_wallpapers2.svg';
import wallpaper3 from '@/static/watchface/wallpapers/pic_wallpapers3.svg';
import wallpaper4 from '@/static/watchface/wallpapers/pic_wallpapers4.svg';
import wallpaper5 from '@/static/watchface/wallpapers/pic_wallpapers5.svg';
import wallpaper6 from '@/static/watchface/wallpapers/pic_wallpapers6.svg';
import wallpaper7 from '@/static/watchface/wallpapers/pic_wallpapers7.svg';
import wallpaper8 from '@/static/watchface/wallpapers/pic_wallpapers8.svg';
import wallpaper9 from '@/static/watchface/wallpapers/pic_wallpapers9.svg';
import wallpaper10 from '@/static/watchface/wallpapers/pic_wallpapers10.svg';
import wallpaper11 from '@/static/watchface/wallpapers/pic_wallpapers11.svg';
import wallpaper12 from '@/static/watchface/wallpapers/pic_wallpapers12.svg';
import wallpaper13 from '@/static/watchface/wallpapers/pic_wallpapers13.svg';
import wallpaper14 from '@/static/watchface/wallpapers/pic_wallpapers14.svg';
import wallpaper15 from '@/static/watchface/wallpapers/pic_wallpapers15.svg';
import wallpaper16 from '@/static/watchface/wallpapers/pic_wallpapers16.svg';
import wallpaper17 from '@/static/watchface/wallpapers/pic_wallpapers17.svg';
import wallpaper18 from '@/static/watchface/wallpapers/pic_wallpapers18.svg';
import wallpaper19 from '@/static/watchface/wallpapers/pic_wallpapers19.svg';
import wallpaper20 from '@/static/watchface/wallpapers/pic_wallpapers20.svg';

export const wallpapers = [
  wallpaper1,
  wallpaper2,
  wallpaper3,
  wallpaper4,
  wallpaper5,
  wallpaper6,
  wallpaper7,
  wallpaper8,
  wallpaper9,
  wallpaper10,
  wallpaper11,
  wallpaper12,
  wallpaper13,
  wallpaper14,
  wallpaper15,
  wallpaper16,
  wallpaper17,
  wallpaper18,
  wallpaper19,
  wallpaper20,
];
