import { noop } from '@/app/utils/wrappers/noop';

/** Lays the choice of what goes to Apple Health over whatever is shown. */
export function offerAppleHealth(): void {
  import('./health/SyncToAppleHealth').then(({ showOverAll }) => showOverAll()).catch(noop);
}
