/** A value as a log shows it. Errors give their text, and no value can make a log line fail. */
export function logText(value: unknown): string {
  const seen = new WeakSet<object>();
  try {
    const text = JSON.stringify(value, (_, part: unknown) => {
      if (part instanceof Error) return `${part.name}: ${part.message}`;
      if (typeof part === 'bigint' || typeof part === 'function') return String(part);
      if (typeof part !== 'object' || part === null) return part;
      if (seen.has(part)) return '(again)';
      seen.add(part);
      return part;
    });
    return text ?? 'undefined';
  } catch {
    return '"(unreadable)"';
  }
}
