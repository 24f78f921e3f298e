import { AppConstants } from '@/app/config/AppConstants';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { changeProfileLocale, changeProfileTimezone } from '../client/profileRequests';

/** The languages in which messages are written for everyone. */
const topics = 'en cs de el es fr he it ja ko nl pl pt ru th zh'.split(' ');

const keepTimezone = (timezone: string) =>
  inSession(async (dispatch, getState) => {
    const { account, local } = getState();
    if (timezone === local.profile.tz) return;
    const { code } = await changeProfileTimezone(account.account_id, { timezone });
    if (code === 204) dispatch(AppActions.localProfile({ tz: timezone }));
  });

const keepLocale = (locale: string) =>
  inSession(async (dispatch, getState) => {
    const { account, local } = getState();
    if (locale === local.profile.locale) return;
    const { code } = await changeProfileLocale(account.account_id, { locale });
    if (code === 204) dispatch(AppActions.localProfile({ locale }));
  });

/** Tells the service where the person is and which language they read, and hears the messages in that language. */
export const checkTimezoneAndLocale =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    if (!getState().account.account_id) return;
    dispatch(keepTimezone(AppConstants.timeZone())).catch(() => {});
    const locale = AppConstants.locale();
    dispatch(keepLocale(locale)).catch(() => {});
    const [language = '', region] = locale.split('-');
    if (region === undefined) return;
    await dispatch(subscribeToTopic(topics.includes(language) ? language : 'en')).catch(() => {});
  };
