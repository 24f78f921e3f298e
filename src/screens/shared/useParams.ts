import { useRoute } from '@react-navigation/native';
import type { PageParams } from '@/app/navigation/routes';

/** What the page was opened with; any of it may be missing. */
export const useParams = <Name extends keyof PageParams>(): Partial<PageParams[Name]> => ({
  ...(useRoute().params as Partial<PageParams[Name]> | undefined),
});
