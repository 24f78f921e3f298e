const places = (pattern: string) => pattern.split('.').map((part) => part.length);

/** The digits fill the pattern from its end; the first place takes all that are left. */
function formatAbsoluteBits(value: number | string, pattern: string, base: number): string {
  const widths = places(pattern);
  let digits = Math.trunc(Number(value))
    .toString(base)
    .padStart(pattern.replaceAll('.', '').length, '0');
  const parts = widths
    .slice(1)
    .reverse()
    .map((width) => {
      const part = digits.slice(-width);
      digits = digits.slice(0, -width);
      return part;
    });
  return [digits, ...parts.reverse()].join('.');
}

const numbersOf = (version: string) => (version.match(/\d+/g) ?? []).map(Number);

/** Numbers that are written as dotted versions. */
export const iString = {
  absoluteBits: (value: number, width: number): string => String(value).padStart(width, '0'),

  formatAbsoluteBits,

  /** Above 0 when the version text is later than the number written by the pattern. */
  compareWithNum(version: string, pattern: string, value: number | string): number {
    const other = numbersOf(formatAbsoluteBits(value, pattern, 10));
    const own = numbersOf(version);
    for (let i = 0; i < Math.max(own.length, other.length); i++) {
      const difference = (own[i] ?? 0) - (other[i] ?? 0);
      if (difference !== 0) return difference;
    }
    return 0;
  },
};
