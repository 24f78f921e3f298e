import { fieldsOf, recordsIn } from '@/app/net/fieldsOf';

/** What the service lists for a period, which may be nothing at all. Null when the answer is none of its good ones. */
export function entriesIn<Entry extends object>({
  code,
  body,
}: {
  code: number;
  body?: unknown;
}): Entry[] | null {
  if (code !== 200 || typeof body !== 'object') return null;
  return recordsIn<Entry>(fieldsOf(body).data ?? []) ?? null;
}
