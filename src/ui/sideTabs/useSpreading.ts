import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { mixin } from '../theme/mixin';

interface Widths {
  list: number;
  margin: number;
  row: number;
}

/** Moves the list between its widths, and lights the icon of the page that opens. */
export function useSpreading(names: readonly string[], lit: string | undefined, widths: Widths) {
  const { list, margin, row } = widths;
  const [moving] = useState(() => ({
    list: new Animated.Value(list),
    margin: new Animated.Value(margin),
    row: new Animated.Value(row),
    lit: Object.fromEntries(names.map((name) => [name, new Animated.Value(0)])),
  }));
  // Until the list is wide again, its rows look as they did while it was narrow.
  const [narrow, setNarrow] = useState(lit !== undefined);
  if (lit !== undefined && !narrow) setNarrow(true);

  useEffect(() => {
    const run = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, ...mixin.animate() });
    const all = Animated.parallel([
      run(moving.list, list),
      run(moving.margin, margin),
      run(moving.row, row),
      ...Object.entries(moving.lit).map(([name, value]) => run(value, name === lit ? 1 : 0)),
    ]);
    all.start(({ finished }) => {
      if (finished && lit === undefined) setNarrow(false);
    });
    return () => all.stop();
  }, [moving, lit, list, margin, row]);

  return { moving, narrow };
}
