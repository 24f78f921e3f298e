import type { RouteConfig } from '@/app/navigation/RouteMap';
import { PlainPage } from './PlainPage';

/** The route of a page that is still to be made. */
export const plainRoute = (title: string): RouteConfig => ({
  screen: function Plain() {
    return <PlainPage title={title} />;
  },
});
