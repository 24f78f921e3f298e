import type { Context } from 'hono';

/** What an upload holds. Whoever keeps it looks whether it is right. */
export const sentSamples = async (context: Context): Promise<{ unit?: unknown; data?: unknown }> =>
  ((await context.req.json().catch(() => null)) as object | null) ?? {};
