import { notBuilt } from '../../notBuilt';

export const checkAndOpenBox = notBuilt<(productId: string) => Promise<boolean>>('checkAndOpenBox');
