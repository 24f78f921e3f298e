import type { RouteMap } from '@/app/navigation/RouteMap';
import { createSideSlider } from '@/screens/home/createSideSlider';
import { PlainPage } from '@/screens/plain/PlainPage';
import { plainRoute } from '@/screens/plain/plainRoute';

const Scale = () => <PlainPage title="Scale" menu />;

export const IoTRouteConfig: RouteMap = {
  IoTMain: { screen: createSideSlider(Scale, 2) },
  ScaleSelectGoalType: plainRoute('Set your goal'),
  SetupByRole: plainRoute('Set up your scale'),
  InvitationAccepted: plainRoute('You are invited to join Tarvel'),
};
