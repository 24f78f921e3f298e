import { i18n } from '@/i18n/i18n';
import { RegProgressBar } from '@/screens/account/RegProgressBar';

/** All of the sign-up is done but the scale itself. */
export const ScaleSignUpProgress = () => (
  <RegProgressBar current={15} numOfPages={4} pagesString={i18n.t('regProgressBarTarvel')} />
);
