import { whileLoading } from '@/app/store/whileLoading';
import { storeSetting } from '@/device/storeSetting';
import { HealthProvider } from './HealthProvider';

interface Platform {
  /** Its switch on the page of linked trackers. */
  field: 'strava' | 'googleFit';
  isLinked: () => Promise<boolean>;
  login: () => Promise<boolean>;
  logout: () => Promise<void>;
}

/** The page sets the switch before it asks for a change; what is stored here afterwards is how it really is. */
function linkTo({ field, isLinked, login, logout }: Platform) {
  const store = (isOn: boolean) => storeSetting('linkActivityTrackers', { [field]: isOn });

  const change = (attempt: () => Promise<void>, before: boolean) =>
    whileLoading(() => attempt().catch(async () => store(await isLinked().catch(() => before))));

  return {
    init: async (): Promise<void> => {
      const isOn = await isLinked().catch(() => undefined);
      if (isOn !== undefined) store(isOn);
    },
    doLogin: (): Promise<void> => change(async () => store(await login()), false),
    doLogout: (): Promise<void> => change(logout, true),
  };
}

export const stravaProvider = linkTo({
  field: 'strava',
  isLinked: () => HealthProvider.isLoginStrava(),
  login: () => HealthProvider.loginStrava(),
  logout: () => HealthProvider.logoutStrava(),
});

export const googleFitProvider = {
  ...linkTo({
    field: 'googleFit',
    isLinked: () => HealthProvider.isLoginGoogleFit(),
    login: () => HealthProvider.loginGoogleFit(),
    logout: () => HealthProvider.logoutGoogleFit(),
  }),
  doSupport: async (): Promise<void> => {
    await HealthProvider.isSupportGoogleFit();
  },
};
