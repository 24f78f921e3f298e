import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { acceptInvitationToken, generateInvitationToken } from '../client';
import { bodyOf } from '../records';
import { aboutScale } from './aboutScale';
import { storeTarvelUserInfo } from './writers';

/** Answers the token of a new invitation to the current scale, when the service gave one. */
export const inviteUserAction = () =>
  aboutScale(async (dispatch, { accountId, mac }) => {
    const answer = await generateInvitationToken(accountId, mac);
    if (answer.code === 404) throw new Error('macAddress not found');
    const invitation = bodyOf(answer);
    if (invitation) dispatch(AppActions.tarvelInvitationToken(invitation));
    return invitation?.token;
  });

/** Accepts the invitation that waits. Whose the service doesn't know goes on as anyone who joins a scale. */
export const acceptInvitationAction = () =>
  inSession(async (dispatch, getState) => {
    const { isInvitedUser, invitationToken } = getState().iot.tarvel.userInfo;
    // An accepted invitation has left the empty text. Who comes back to the choice is still invited.
    if (!isInvitedUser || invitationToken === '') return;
    const { code } = await acceptInvitationToken(getState().account.account_id, invitationToken);
    if (code === 204) dispatch(storeTarvelUserInfo({ invitationToken: '' }));
    if (code === 404) dispatch(storeTarvelUserInfo({ isInvitedUser: false, invitationToken: '' }));
  });
