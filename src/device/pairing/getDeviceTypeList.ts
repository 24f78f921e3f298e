import { ORYNE, type ProductId } from '@/app/config/productIds';
import { fieldsOf } from '@/app/net/fieldsOf';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getType } from '@/app/utils/models/modelNames';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { getSupportedProducts } from './pairingService';

/** As the products stand on the pages that offer them. */
const order: ProductId[] = [
  'virellPlus',
  'tamsaPlus',
  'oryne',
  'virell',
  'tamsa',
  'halvo',
  'pemra4hr',
  'pemra4',
  'dashel2',
  'corvik3',
  'corvik3Lite',
  'corvik4Lite',
  'corvik4',
];

/** Asks the service which products the account can use. */
export const getDeviceTypeList =
  (withLoading = false): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const { account, local } = getState();
    if (!local.env) dispatch(AppActions.earbudsTypeList([ORYNE]));
    const { code, body } = await getSupportedProducts(account.account_id, withLoading);
    const { products } = fieldsOf(body);
    if (code !== 200 || !Array.isArray(products)) {
      Toast.show(i18n.t('outLineAlert'));
      return;
    }
    const listed = products.map((name) => getType(String(name)));
    dispatch(AppActions.deviceTypeList(order.filter((product) => listed.includes(product))));
  };
