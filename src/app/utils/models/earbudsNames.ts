import { AppConstants } from '@/app/config/AppConstants';

const { oryneProductNameForApi, orynePremiumProductNameForApi, oryneProductNameIdentifierForIos } =
  AppConstants;

/** The earbuds' product, read from their id. */
export function findOryneProductName(id: string): string {
  const premium = /^(aa|bb)/i.test(id) && Number(id.slice(3, 5)) >= 20;
  return premium ? orynePremiumProductNameForApi : oryneProductNameForApi;
}

/** The earbuds' product, read from their name on iOS. */
export const isOrynePremiumOnIos = (name: string): string =>
  name.toLowerCase().includes(oryneProductNameIdentifierForIos)
    ? oryneProductNameForApi
    : orynePremiumProductNameForApi;
