import type { Point } from '@/app/store/types/watchface';

export const circle = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

/** The style of a box that is centred on the point. */
export const around = ({ x, y }: Point, width: number, height = width) =>
  ({ position: 'absolute', left: x - width / 2, top: y - height / 2, width, height }) as const;
