import type launch from '@/static/login/launch.svg';

/** What a picture is to the widgets that show it. */
export type Picture = typeof launch;
