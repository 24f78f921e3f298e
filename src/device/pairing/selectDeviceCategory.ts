import { AppActions } from '@/app/store/actions/AppActions';

/** Which kind of device the app is about from now on. */
export const selectDeviceCategory = AppActions.deviceCategory;
