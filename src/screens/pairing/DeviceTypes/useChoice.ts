import { useDispatch } from 'react-redux';
import { requireModule } from '@/app/calls/missingModules';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { readPairedScales } from '@/scale/services/state/currentScale';
import { storeTarvelUserInfo } from '@/scale/services/state/writers';
import { useGoOn, useWhenInFront } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { Toast } from '@/ui';
import { useFreePhone } from '../useFreePhone';
import type { PairingParams } from '../PairingParams';
import { SCALE, type Offered } from './offeredProducts';

const MOST_SCALES = 2;

export interface ChoiceParams extends PairingParams {
  numOfScales: number;
}

/** What a press on a product does. An account that has all the scales it may have is told so. */
export function useChoice(tellLimit: () => void): (type: Offered) => Promise<void> {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const whenInFront = useWhenInFront();
  const whenFree = useFreePhone();
  const { isSetting, numOfScales } = useParams<'DeviceTypes'>();

  const chooseScale = async () => {
    let scales = numOfScales;
    if (!scales) {
      const paired = await dispatch(readPairedScales());
      if (!paired) return Toast.show(i18n.t('outLineAlert'));
      scales = paired.ready.length;
    }
    if (scales >= MOST_SCALES) return tellLimit();
    whenInFront(() => {
      // An invitation that was left: the scale may be the person's own.
      dispatch(storeTarvelUserInfo({ isInvitedUser: false, invitationToken: '' }));
      goOn('SetupByRole', { goBack: true });
    });
  };

  return async (type) => {
    if (type === SCALE) await chooseScale();
    else if (requireModule('WearableModule'))
      whenFree(() => goOn('DeviceConfirm', { type, isSetting }));
  };
}
