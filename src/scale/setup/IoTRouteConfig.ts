import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { plainRoute } from '@/screens/plain/plainRoute';

export const IoTRouteConfig: RouteMap = {
  IoTMain: { screen: laterScreen(async () => (await import('./IoTMain')).IoTMain) },
  ScaleSelectGoalType: plainRoute('Set your goal'),
  SetupByRole: plainRoute('Set up your scale'),
  InvitationAccepted: plainRoute('You are invited to join Tarvel'),
};
