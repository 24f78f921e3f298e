import { useDispatch, useSelector } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { IOT_DEVICES } from '@/app/config/categories';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { storeTarvelUserInfo } from '@/scale/services/state/writers';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { switchCategory } from '@/services/pairing/selectCategory';
import { NavigationButtons } from '@/ui';
import { Illustration, Line, SetupPage } from '../SetupPage';

/** Where an invitation's link leads. The invitation is kept here, and accepted at the choice of a role. */
export function InvitationAcceptedPage() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const { code } = useParams<'InvitationAccepted'>();
  const isSignedIn = useSelector(({ account }: RootState) => account.status === 'authorized');

  function confirm() {
    // Whoever has a home keeps it until a scale is set up.
    if (!isSignedIn) dispatch(switchCategory(IOT_DEVICES));
    dispatch(storeTarvelUserInfo({ isInvitedUser: true, invitationToken: code || undefined }));
    goOn(isSignedIn ? 'SetupByRole' : 'Register');
  }

  return (
    <SetupPage
      title={i18n.t('inviteConnectionsTitle')}
      buttons={<NavigationButtons confirm onOK={confirm} />}
    >
      <Line bold>You are invited to join Tarvel</Line>
      <Illustration source={AppConstants.tarvelDefaultImage} />
    </SetupPage>
  );
}
