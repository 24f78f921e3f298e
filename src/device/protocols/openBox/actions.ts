import { navigateAction } from '@/app/navigation/navigationActions';
import { stateStore } from '@/app/store/stateStore';
import { noop } from '@/app/utils/wrappers/noop';
import { canActive } from '../../canActive';
import { needs } from '../../needs';
import { registerForNow } from '../../pairing/pairDeviceAction';
import { isTamsaPlus } from '../../products';
import { getDeviceInfo } from '../deviceInfo/actions';
import { forgetWatch } from '../../sync/defaults';
import { setLanguage } from '../language/actions';
import { setDateFormat } from '../timeFormat/actions';
import { OpenBoxProtocol } from './OpenBoxProtocol';

/** Opens the update page, and answers when the update has ended: whether it went well. */
const update = (offer: object): Promise<boolean> =>
  new Promise((resolve) => {
    const afterUpdate = (isUpdated = false) => resolve(isUpdated);
    const params = { ...offer, isFromOpenBox: true, afterUpdate };
    stateStore.dispatch(navigateAction('Update', { params }));
  });

/**
 * Sets up a watch that is new or was reset. False when that failed; true as well when there is nothing to set up. A watch
 * that is offered an update is set up once more at its next pairing.
 */
export const checkAndOpenBox = canActive(
  async (productId: string): Promise<boolean> => {
    const { dispatch, getState } = stateStore;
    try {
      if (await OpenBoxProtocol.isBoxOpened()) return true;
      await forgetWatch(getState().local.device).catch(noop);
      await setLanguage();
      if (!isTamsaPlus(productId)) await setDateFormat();
    } catch {
      return false;
    }
    try {
      await getDeviceInfo();
      await dispatch(registerForNow(getState().local.device)).catch(noop);
      const check = await needs.checkFotaVersion(productId);
      if (check && check.fota) return await update(check);
    } catch {
      // The service may be out of reach; later syncs register the watch and check its firmware again.
    }
    OpenBoxProtocol.setBoxOpen().catch(noop);
    return true;
  },
  'IOpenBoxProtocol',
  false,
  true,
);
