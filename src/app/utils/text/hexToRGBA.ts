export function hexToRGBA(hex: string, alpha = 1): string {
  const parts = hex.replace('#', '').match(/../g) ?? [];
  return `rgba(${[...parts.map((part) => parseInt(part, 16)), alpha].join(', ')})`;
}
