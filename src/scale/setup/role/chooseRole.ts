import {
  navigateAction,
  navigationActionBasedOnPlatform,
} from '@/app/navigation/navigationActions';
import { inSession } from '@/app/store/inSession';
import type { LocalProfile } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import { updateTarvelPseudonym } from '@/scale/services/client';
import { currentMac } from '@/scale/services/state/aboutScale';
import { checkMasterRoleAction } from '@/scale/services/state/currentScale';
import { acceptInvitationAction } from '@/scale/services/state/invitations';
import {
  storeTarvelExtraProfile,
  storeTarvelUserInfo,
  storeTarvelWifiInfo,
} from '@/scale/services/state/writers';

export type Role = 'master' | 'member';

/** Whether the profile holds what a scale can't compute without. */
export const canBeWeighed = ({ height, weight, gender }: LocalProfile): boolean =>
  Boolean(height && weight && gender) && gender !== 'UNSPECIFIED';

/** Sets out on the role's way. Who is invited is a member, and doesn't wait for the service to know it. */
export const chooseRole =
  (role: Role): StoreOperation =>
  (dispatch, getState) => {
    const { isInvitedUser, invitationToken } = getState().iot.tarvel.userInfo;
    // An accepted invitation has left the empty text. Who comes back to the choice is still invited.
    if (isInvitedUser && invitationToken !== '')
      dispatch(acceptInvitationAction(invitationToken)).catch(() => {});
    const isAdmin = role === 'master' && !isInvitedUser;
    // The app may have ended in the middle of a change of the network.
    dispatch(storeTarvelWifiInfo({ isModify: false }));
    dispatch(storeTarvelUserInfo({ isAdmin }));
    dispatch(
      isAdmin
        ? navigationActionBasedOnPlatform('WifiSetupHome', 'IOSWifiSetUp')
        : navigateAction('ScalePairingHint'),
    );
  };

/** A role that was chosen or skipped for another scale has replaced that on the current one. */
export const readRoleAgain: StoreOperation = (dispatch, getState) => {
  const { account } = getState();
  const mac = currentMac(getState());
  if (mac && account.status === 'authorized')
    void dispatch(checkMasterRoleAction(account.account_id, mac));
};

export const chooseRoleAs = (pseudonym: string, role: Role) =>
  inSession(async (dispatch, getState) => {
    const answer = await updateTarvelPseudonym(getState().account.account_id, { pseudonym }, true);
    if (answer.code !== 204) return;
    dispatch(storeTarvelExtraProfile({ pseudonym }));
    dispatch(chooseRole(role));
  });
