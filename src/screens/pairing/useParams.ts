import type { ProductId } from '@/app/config/productIds';
import { useRoute } from '@react-navigation/native';

/** What the pages of a pairing hand on to one another. */
export interface PairingParams {
  type: ProductId;
  /** The pairing began in the settings, and leads back there. */
  isSetting: boolean;
}

/** What the page was opened with; any of it may be missing. */
export const useParams = <Params extends object = PairingParams>(): Partial<Params> => ({
  ...(useRoute().params as Partial<Params> | undefined),
});
