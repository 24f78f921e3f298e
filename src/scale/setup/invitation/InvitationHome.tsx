import { AppConstants } from '@/app/config/AppConstants';
import { i18n } from '@/i18n/i18n';
import { NavigationButtons } from '@/ui';
import { BorderedButton } from '../BorderedButton';
import { Illustration, Line, SetupPage } from '../SetupPage';
import { useInviting } from './useInviting';

export function InvitaionPage() {
  const { isFromSetting, open, finish } = useInviting();
  return (
    <SetupPage
      title={i18n.t('inviteConnectionsTitle')}
      buttons={
        <NavigationButtons
          prev={isFromSetting}
          next={!isFromSetting}
          onCancel={finish}
          onOK={finish}
        />
      }
    >
      <Illustration source={AppConstants.tarvelDefaultImage} />
      <Line bold>{i18n.t('inviteConnectionsHint1')}</Line>
      <Line>{i18n.t('inviteConnectionsHint2')}</Line>
      <BorderedButton
        title={i18n.t('generateQrCodeHint')}
        onPress={() => open('InvitationInstallApp')}
      />
    </SetupPage>
  );
}
