import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { ScaleWifiInfo } from '@/app/store/types/tarvel';

// What changes the scale's records without asking the service.

const TUTORIAL_SEEN = 3;

export const {
  tarvelExtraProfile: storeTarvelExtraProfile,
  tarvelUserInfo: storeTarvelUserInfo,
  tarvelDeviceInfo: storeTarvelDeviceInfo,
  googleFitStatus: storeTarvelGoogleFitStatus,
} = AppActions;

/** The key goes to the keychain, and never into an action. */
export const storeTarvelWifiInfo =
  ({ password, ...fields }: Partial<ScaleWifiInfo> & { password?: string }): StoreOperation =>
  (dispatch) => {
    if (password !== undefined) credentials.set('scaleWifiPassword', password);
    dispatch(AppActions.tarvelWifiInfo(fields));
  };

export const storedWifiPassword = (): string => credentials.get('scaleWifiPassword');

/** Forgets the current scale, and the person's role and keys on it. */
export const clearTarvelInfos = (): StoreOperation => (dispatch) => {
  dispatch(storeTarvelUserInfo({ isAdmin: false, scaleRoleInfo: {} }));
  dispatch(AppActions.clearTarvelDeviceInfo({}));
};

export const clearChartMeasurementsAction = () =>
  AppActions.tarvelChartMeasurements({ $data: {}, loadedYear: [] });

export const tarvelTutorialAction =
  (isSeen: boolean): StoreOperation =>
  (dispatch) => {
    if (isSeen) dispatch(AppActions.tarvelTutorialStatus({ show: TUTORIAL_SEEN }));
  };
