import { notBuilt } from '../../notBuilt';

export const bindQR = notBuilt<() => Promise<boolean>>('bindQR');
