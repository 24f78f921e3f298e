import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { Login } from './Login/Login';
import { Register } from './Register/Register';

/** The pages on the way to an account and a device. Without a session the app begins with Register or Login. */
export const OnboardingRouteConfig: RouteMap = {
  Register: { screen: Register },
  Country: { screen: laterScreen(async () => (await import('./Country/Country')).Country) },
  Name: { screen: laterScreen(async () => (await import('./Name/Name')).Name) },
  Avatar: { screen: laterScreen(async () => (await import('./Avatar/Avatar')).Avatar) },
  SelectPic: { screen: laterScreen(async () => (await import('./SelectPic/SelectPic')).SelectPic) },
  Gender: { screen: laterScreen(async () => (await import('./Gender/Gender')).Gender) },
  Height: { screen: laterScreen(async () => (await import('./Height/Height')).Height) },
  Weight: { screen: laterScreen(async () => (await import('./Weight/Weight')).Weight) },
  Birth: { screen: laterScreen(async () => (await import('./Birth/Birth')).Birth) },
  Login: { screen: Login },
  Logon: { screen: laterScreen(async () => (await import('./Logon/Logon')).Logon) },
  Forgot: { screen: laterScreen(async () => (await import('./Forgot/Forgot')).Forgot) },
  SelectGoals: {
    screen: laterScreen(async () => (await import('./SelectGoals/SelectGoals')).SelectGoals),
  },
  Steps: { screen: laterScreen(async () => (await import('./Steps/Steps')).Steps) },
  Distance: { screen: laterScreen(async () => (await import('./Distance/Distance')).Distance) },
  Active: { screen: laterScreen(async () => (await import('./Active/Active')).Active) },
  Calories: { screen: laterScreen(async () => (await import('./Calories/Calories')).Calories) },
  Goals: { screen: laterScreen(async () => (await import('./Goals/Goals')).Goals) },
  SelectDevice: {
    screen: laterScreen(async () => (await import('./SelectDevice/SelectDevice')).SelectDevice),
  },
  EnableBle: { screen: laterScreen(async () => (await import('./EnableBle/EnableBle')).EnableBle) },
  ChooseDeviceCategory: {
    screen: laterScreen(
      async () =>
        (await import('./ChooseDeviceCategory/ChooseDeviceCategory')).ChooseDeviceCategory,
    ),
  },
  SelectEarPhone: {
    screen: laterScreen(
      async () => (await import('./SelectEarPhone/SelectEarPhone')).SelectEarPhone,
    ),
  },
  DeviceCategorySelection: {
    screen: laterScreen(
      async () =>
        (await import('./DeviceCategorySelection/DeviceCategorySelection')).DeviceCategorySelection,
    ),
  },
};
