import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';

/** The ways on from a page of an invitation, which begins in the settings or at the end of a set-up. */
export function useInviting() {
  const goOn = useGoOn();
  const { isFromSetting } = useParams<'InvitationHome'>();
  return {
    isFromSetting,
    open: (route: 'InvitationInstallApp' | 'InvitationQrCode') => goOn(route, { isFromSetting }),
    finish: () => goOn(isFromSetting ? 'IoTMain' : 'ScaleTutorial'),
  };
}
