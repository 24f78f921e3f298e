import { emailTestReg } from '@/app/config/emailTestReg';
import type { StoreOperation } from '@/app/store/types/RootState';
import { checkTimezoneAndLocale } from '@/services/account/profile/checkTimezoneAndLocale';
import { AppRating } from './prompts/AppRating';
import { EmailValidation } from './prompts/EmailValidation';

/** What a home page has to ask its user when it comes to the front. */
export const promptUserAction = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  await dispatch(checkTimezoneAndLocale());
  const { isThirdParty, email = '', account_id: id } = getState().account;
  if (isThirdParty) void AppRating();
  else if (emailTestReg.test(email) && id) EmailValidation(email, id).catch(() => {});
};
