import { expect, test } from 'vitest';
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import { heightInSystem } from './heightInSystem';

test.each([
  [170, 67],
  [220, 87],
  [80, 36],
])('%i cm is %i inches on the wheel', (centimetres, inches) =>
  expect(heightInSystem(IMPERIAL, centimetres)).toBe(inches),
);

test.each([
  [67, 170],
  [36, 91],
  [107, 220],
])('%i inches are %i cm on the wheel', (inches, centimetres) =>
  expect(heightInSystem(METRIC, inches)).toBe(centimetres),
);
