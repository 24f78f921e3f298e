import { within } from '@/app/net/within';
import { updateOryneFirmwareVersion } from '../firmware/firmwareService';

const PATIENCE = 30_000;

/** Notes at the service what the earbuds were updated to. Never fails, and waits for half a minute at most. */
export async function recordVersion(ids: readonly string[], version: string): Promise<boolean> {
  const records = ids.map((id) => updateOryneFirmwareVersion(id, version).catch(() => false));
  return (await within(PATIENCE, Promise.all(records), [false])).every(Boolean);
}
