/*
 * Maps route names to the screens of sign-up, sign-in, goals and device choice, and declares the
 * parameters that some of them take. Register is imported at the top and so loads together with
 * this config, while the other screens sit behind a dynamic import inside a function given to
 * laterScreen. Each of those functions picks the named export out of the module, so its promise
 * yields the component and not the module object. The satisfies check tests the entries against
 * RouteMap and still keeps the exact route names in the type.
 */
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { Register } from './signIn/Register/Register';
import type { CategoryPageParams } from './devices/DeviceCategorySelection/chooseCategory';
import type { SelectPicParams } from './profile/SelectPic/SelectPic';
import type { Editing } from './wheels/useEditing';

/**
 * Declaration merging adds these entries to the PageParams interface of the routes module instead
 * of replacing it. The keys are spelled like the route names in the config below.
 */
declare module '@/app/navigation/routes' {
  interface PageParams {
    Login: { logout: boolean };
    /**
     * The page hands these on to chooseCategory, which takes both as optional: without isLogin it
     * follows the sign-up path.
     */
    DeviceCategorySelection: CategoryPageParams;
    /**
     * On the way here chooseCategory fills in isLogin alone.
     */
    ChooseDeviceCategory: CategoryPageParams;
    /**
     * chooseCategory opens this page with signUpCategory; the Editing part is the one Height,
     * Weight and Birth take too.
     */
    Country: CategoryPageParams & Editing;
    Height: Editing;
    Weight: Editing;
    Birth: Editing;
    SelectPic: SelectPicParams;
    Steps: Editing;
    Distance: Editing;
    Active: Editing;
    Calories: Editing;
    /**
     * Borrowed from DeviceTypes because EnableBle passes its own params on to that page unchanged.
     * A change to that type changes this one with it.
     */
    EnableBle: PageParams['DeviceTypes'];
  }
}

/** The pages on the way to an account and a device. Register is there at once: a new app begins with it. */
export const OnboardingRouteConfig = {
  Register: { screen: Register },
  Country: { screen: laterScreen(async () => (await import('./profile/Country/Country')).Country) },
  Name: { screen: laterScreen(async () => (await import('./profile/Name/Name')).Name) },
  Avatar: { screen: laterScreen(async () => (await import('./profile/Avatar/Avatar')).Avatar) },
  SelectPic: {
    screen: laterScreen(async () => (await import('./profile/SelectPic/SelectPic')).SelectPic),
  },
  Gender: { screen: laterScreen(async () => (await import('./profile/Gender/Gender')).Gender) },
  Height: { screen: laterScreen(async () => (await import('./profile/Height/Height')).Height) },
  Weight: { screen: laterScreen(async () => (await import('./profile/Weight/Weight')).Weight) },
  Birth: { screen: laterScreen(async () => (await import('./profile/Birth/Birth')).Birth) },
  Login: { screen: laterScreen(async () => (await import('./signIn/Login/Login')).Login) },
  Logon: { screen: laterScreen(async () => (await import('./signIn/Logon/Logon')).Logon) },
  Forgot: { screen: laterScreen(async () => (await import('./signIn/Forgot/Forgot')).Forgot) },
  SelectGoals: {
    screen: laterScreen(async () => (await import('./goals/SelectGoals/SelectGoals')).SelectGoals),
  },
  Steps: { screen: laterScreen(async () => (await import('./goals/Steps/Steps')).Steps) },
  Distance: {
    screen: laterScreen(async () => (await import('./goals/Distance/Distance')).Distance),
  },
  Active: { screen: laterScreen(async () => (await import('./goals/Active/Active')).Active) },
  Calories: {
    screen: laterScreen(async () => (await import('./goals/Calories/Calories')).Calories),
  },
  Goals: { screen: laterScreen(async () => (await import('./goals/Goals/Goals')).Goals) },
  SelectDevice: {
    screen: laterScreen(
      async () => (await import('./devices/SelectDevice/SelectDevice')).SelectDevice,
    ),
  },
  EnableBle: {
    screen: laterScreen(async () => (await import('./devices/EnableBle/EnableBle')).EnableBle),
  },
  ChooseDeviceCategory: {
    screen: laterScreen(
      async () =>
        (await import('./devices/ChooseDeviceCategory/ChooseDeviceCategory')).ChooseDeviceCategory,
    ),
  },
  SelectEarPhone: {
    screen: laterScreen(
      async () => (await import('./devices/SelectEarPhone/SelectEarPhone')).SelectEarPhone,
    ),
  },
  DeviceCategorySelection: {
    screen: laterScreen(
      async () =>
        (await import('./devices/DeviceCategorySelection/DeviceCategorySelection'))
          .DeviceCategorySelection,
    ),
  },
} satisfies RouteMap;
