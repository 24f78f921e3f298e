const numbers = (count: number, of: (index: number) => number) =>
  Array.from({ length: count }, (_, index) => of(index));

export interface HeightChoice {
  value: number;
  label: string;
}

/** From 80 to 220 centimetres. */
export const MetricRange: readonly HeightChoice[] = numbers(141, (i) => 80 + i).map((value) => ({
  value,
  label: String(value),
}));

/** From 3 feet to 8 feet 11 inches: the label holds feet and inches, the value is in inches. */
export const ImperialRange: readonly HeightChoice[] = numbers(72, (i) => 36 + i).map((value) => ({
  value,
  label: `${Math.floor(value / 12)},${value % 12}`,
}));

// Agreed names without a caller here.
/** The bottle's volumes, the largest first. */
export const EbroltMetricRange: readonly string[] = numbers(94, (i) => 99 - i).map((tenths) =>
  (tenths / 10).toFixed(1),
);
export const EbroltImperialRange: readonly string[] = numbers(316, (i) => 337 - i).map(String);
