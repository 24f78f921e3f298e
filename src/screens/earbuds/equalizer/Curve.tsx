import { useEffect, useState, type ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { onAppState } from '@/platform/lifecycle/appState';
import { mixin } from '@/ui';
import { bandX, colors, MARGIN } from './look';

const INSET = 5;

/** Android may drop what was drawn while the app is in the background. */
function RedrawSurface(props: ComponentProps<typeof Svg>) {
  const [returns, setReturns] = useState(0);
  useEffect(
    () =>
      onAppState((state) => {
        if (state === 'active') setReturns((before) => before + 1);
      }),
    [],
  );
  return <Svg key={returns} {...props} />;
}

const levelY = (level: number, height: number) => INSET + (1 - level) * (height - 2 * INSET);

function gridPath(width: number, height: number): string {
  const [right, bottom] = [width - MARGIN, height - INSET];
  const across = [1, 2, 3, 4, 5, 6, 7].map(
    (line) => `M${MARGIN} ${levelY(line / 8, height)}H${right}`,
  );
  const down = [0, 1, 2, 3, 4].map((band) => `M${bandX(band, width)} ${INSET}V${bottom}`);
  return [`M${MARGIN} ${INSET}H${right}V${bottom}H${MARGIN}Z`, ...across, ...down].join('');
}

/** From 0 dB at the left edge through the bands to 0 dB at the right one, level at each band. */
function curvePath(levels: readonly number[], width: number, height: number): string {
  const bands = levels.map((level, band) => ({ x: bandX(band, width), y: levelY(level, height) }));
  const points = [...bands, { x: width - MARGIN, y: height / 2 }];
  const pieces = points.map(({ x, y }, at) => {
    const before = points[at - 1];
    if (!before) return `Q${(MARGIN + x) / 2} ${y} ${x} ${y}`;
    const middle = (before.x + x) / 2;
    return `T${middle} ${(before.y + y) / 2}Q${(middle + x) / 2} ${y} ${x} ${y}`;
  });
  return `M${MARGIN} ${height / 2}${pieces.join('')}`;
}

export function Curve({ levels, isOn }: { levels: readonly number[]; isOn: boolean }) {
  const { width, height: whole } = useWindowDimensions();
  const height = (mixin.zoom(110) * whole) / 667;
  return (
    <RedrawSurface width={width} height={height}>
      <Path d={gridPath(width, height)} fill="none" stroke={colors.grid} strokeWidth={1} />
      <Path
        d={curvePath(levels, width, height)}
        fill="none"
        stroke={isOn ? colors.on : colors.grid}
        strokeWidth={3}
      />
    </RedrawSurface>
  );
}
