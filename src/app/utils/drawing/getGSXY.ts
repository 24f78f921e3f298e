import { hostInfo, hostOS } from '@/platform/host';

// An agreed name without a caller here.
/** Where a gesture is on the page: Android counts from above the status bar. */
export const getGSXY = (gesture: { moveX: number; moveY: number }): [x: number, y: number] => [
  gesture.moveX,
  gesture.moveY - (hostOS() === 'android' ? hostInfo().statusBarHeight : 0),
];
