/** On phones the touch system itself widens a pressable by its `hitSlop`. */
export const HitArea = (_: { slop: number }) => null;
