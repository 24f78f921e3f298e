/*
 * Connects to the earbuds before the update check, showing the wait, the failure with a retry, or
 * the way on. Success opens the check by itself.
 */
import { earbudsUpdatePictures as pictures } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import { OryneOtaManager } from '@/services/earbuds/OryneOtaManager';
import { NavigationButtons } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { Busy, StepPage, stepStyles, TryAgain } from './StepPage';
import { open, useOutcome, useSide } from './steps';

/**
 * Shared by the automatic step on success and the confirm button, so both lead to the same page.
 */
const check = () => open('OryneOTACheckingUpdate');

export function OryneOTAConnect() {
  const close = useClose();
  const side = useSide();
  const { device = {} } = useParams<'OryneOTAConnect'>();
  // Three values matter: undefined while connecting, false after a failure and true once
  // connected.
  const [isConnected, again] = useOutcome(
    () => OryneOtaManager.manager().connect(device),
    (ok) => ok && check(),
  );
  // Compares with false on purpose: a plain negation would also be true while connecting and show
  // the failure too early.
  const hasFailed = isConnected === false;
  return (
    <StepPage
      title={i18n.t('OryneConnecting')}
      line={i18n.t(hasFailed ? 'OryneConnectionFail' : 'OryneConnectToTheDevice')}
      warns={hasFailed}
      picture={pictures[side]}
      onClose={close}
      buttons={
        <>
          {isConnected === undefined && <Busy />}
          {hasFailed && <TryAgain onPress={again} />}
          {isConnected && <NavigationButtons confirm onOK={check} />}
        </>
      }
    >
      <CentredText style={stepStyles.text}>
        {i18n.t(hasFailed ? 'OryneConnectFail' : 'OryneConnectWait')}
      </CentredText>
    </StepPage>
  );
}
