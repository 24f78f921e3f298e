/*
 * Hears the page's events of that module, one per operation, and keeps no way to stop.
 */
import { listen } from './page';

export function registerCallable(name: string, operations: Record<string, () => void>): void {
  for (const [operation, run] of Object.entries(operations)) listen(name, operation, run);
}
