import { ORYNE } from '@/app/config/productIds';
import { productIds } from '@/app/config/products';
import { fieldsOf } from '@/app/net/fieldsOf';
import { verdictOf, type Verdict } from '@/app/net/verdict';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getType } from '@/app/utils/models/modelNames';
import { getSupportedProducts } from '@/device/pairing/pairingService';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';

/** Asks which products the account can use. */
export const readProducts = (withLoading = false): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account, local } = getState();
    if (!local.env) dispatch(AppActions.earbudsTypeList([ORYNE]));
    const answer = await getSupportedProducts(account.account_id, withLoading);
    const { products } = fieldsOf(answer.body);
    if (answer.code !== 200) return verdictOf(answer, 200);
    if (!Array.isArray(products)) return 'later';
    const listed = products.map((name) => getType(String(name)));
    dispatch(AppActions.deviceTypeList(productIds.filter((product) => listed.includes(product))));
    return 'done';
  });

/** Asks it for someone who looks at the products. */
export const getDeviceTypeList =
  (withLoading = false): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    const told = await dispatch(readProducts(withLoading));
    if (told && told !== 'done') Toast.show(i18n.t('outLineAlert'));
  };
