import { useRoute } from '@react-navigation/native';

/** What the page was opened with; any of it may be missing. */
export const useParams = <Params extends object>(): Partial<Params> => ({
  ...(useRoute().params as Partial<Params> | undefined),
});
