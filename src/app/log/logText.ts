/** A value as a log shows it. Errors give their text, and no value can make a log line fail. */
export function logText(value: unknown): string {
  const around: unknown[] = [];
  try {
    const text = JSON.stringify(value, function (this: unknown, _, part: unknown) {
      if (part instanceof Error) return `${part.name}: ${part.message}`;
      if (typeof part === 'bigint' || typeof part === 'function') return String(part);
      if (typeof part !== 'object' || part === null) return part;
      around.length = around.indexOf(this) + 1;
      if (around.includes(part)) return '(again)';
      around.push(part);
      return part;
    });
    return text ?? 'undefined';
  } catch {
    return '"(unreadable)"';
  }
}
