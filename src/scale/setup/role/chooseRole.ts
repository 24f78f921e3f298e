import {
  navigateAction,
  navigationActionBasedOnPlatform,
} from '@/app/navigation/navigationActions';
import { inSession } from '@/app/store/inSession';
import type { LocalProfile } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { ScaleRole } from '@/app/store/types/tarvel';
import { updateTarvelPseudonym } from '@/scale/services/client';
import { acceptInvitationAction } from '@/scale/services/state/invitations';
import { acceptedByService } from '@/scale/services/state/profile';
import { storeTarvelUserInfo, storeTarvelWifiInfo } from '@/scale/services/state/writers';

/** Whether the profile holds what a scale can't compute without. */
export const canBeWeighed = ({ height, weight, gender }: LocalProfile): boolean =>
  Boolean(height && weight && gender) && gender !== 'UNSPECIFIED';

/** Sets out on the role's way. Who is invited is a member: that the service knows it, the registration makes sure. */
export const chooseRole =
  (role: ScaleRole): StoreOperation =>
  (dispatch, getState) => {
    dispatch(acceptInvitationAction()).catch(() => {});
    const chosenRole = getState().iot.tarvel.userInfo.isInvitedUser ? 'member' : role;
    // The app may have ended in the middle of a change of the network.
    dispatch(storeTarvelWifiInfo({ isModify: false }));
    dispatch(storeTarvelUserInfo({ chosenRole }));
    dispatch(
      chosenRole === 'master'
        ? navigationActionBasedOnPlatform('WifiSetupHome', 'IOSWifiSetUp')
        : navigateAction('ScalePairingHint'),
    );
  };

/** Answers whether the service has taken the alias. */
export const saveAlias = (pseudonym: string) =>
  inSession(async (dispatch, getState) => {
    const answer = await updateTarvelPseudonym(getState().account.account_id, { pseudonym }, true);
    if (answer.code !== 204) return false;
    await dispatch(acceptedByService({ pseudonym }));
    return true;
  });
