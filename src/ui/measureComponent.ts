import type { View } from 'react-native';

type Layout = [x: number, y: number, width: number, height: number, pageX: number, pageY: number];

/** Where a drawn view lies, in its parent and on the page. */
export const measureComponent = (view: Pick<View, 'measure'>): Promise<Layout> =>
  new Promise((resolve) => view.measure((...layout) => resolve(layout)));
