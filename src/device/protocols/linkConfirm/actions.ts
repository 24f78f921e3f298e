import { notBuilt } from '../../notBuilt';

export const linkConfirm = notBuilt<() => Promise<boolean>>('linkConfirm');
