import type { RouteMap } from '@/app/navigation/RouteMap';
import { plainRoute } from '@/screens/plain/plainRoute';

export const OnboardingRouteConfig: RouteMap = {
  Register: plainRoute('Register'),
  Login: plainRoute('Login'),
  SelectDevice: plainRoute('Choose your watch'),
  SelectEarPhone: plainRoute('Choose your earphones'),
  commonAlertPage: plainRoute('Please confirm'),
  ChangePasswordSuccess: plainRoute('Password changed'),
};
