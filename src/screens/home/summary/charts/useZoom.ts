import { useMemo, useState } from 'react';
import type { Span } from '@/sync/periods/spanOf';
import type { ChartPoint } from '@/ui/charts/readOut';
import type { Range } from './axes';

/** The range in sight. It is the whole one again exactly when the period or its values change. */
export function useZoom({ kind, key }: Span, points: readonly ChartPoint[], whole: Range) {
  const of = useMemo(() => JSON.stringify([kind, key, points]), [kind, key, points]);
  const [zoom, setZoom] = useState<{ of: string; range: Range }>();
  if (zoom && zoom.of !== of) setZoom(undefined);
  return { whole, range: zoom?.range ?? whole, onRange: (range: Range) => setZoom({ of, range }) };
}
