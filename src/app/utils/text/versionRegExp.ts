/** The digits and points behind a prefix, which may be a pattern; 0 when there are none. */
export const versionRegExp = (text: string, prefix: string): string | 0 =>
  new RegExp(`(?:${prefix})(?<version>[\\d.]+)`, 'i').exec(text)?.groups?.version ?? 0;
