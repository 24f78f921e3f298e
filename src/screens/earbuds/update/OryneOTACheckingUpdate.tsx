/*
 * Asks the earbuds' manager whether there is an update and shows how that stands. An update found
 * leads straight on to the progress page; the other results stay here with their own texts and
 * buttons. A failed check can be repeated, while the remaining results end the update.
 */
import { Text } from 'react-native';
import { earbudsUpdatePictures as pictures } from '@/app/config/pictures';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import { useClose } from '@/screens/shared/useClose';
import { CheckingState, OryneOtaManager } from '@/services/earbuds/OryneOtaManager';
import { NavigationButtons, Touchable } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { Busy, StepPage, stepStyles, TryAgain } from './StepPage';
import { leaveUpdate, open, useOutcome } from './steps';

const { checking, noUpdate, haveUpdate, error, versionUnsupport, batteryLow } = CheckingState;

/**
 * A function, so the texts are translated at each render and not once at import. The Record type
 * demands an entry for every state. One translation holds two parts, the message and the words of
 * its link.
 */
const textsOf = (): Record<CheckingState, { above?: string; below?: string; link?: string }> => {
  const [unsupported, link] = i18n.t('OryneUseAlternativeSolution');
  return {
    [checking]: { above: i18n.t('OryneDetecting'), below: i18n.t('OryneWaitDetect') },
    [noUpdate]: { above: i18n.t('OryneUpToDate'), below: i18n.t('OryneHasLatestSoftware') },
    [haveUpdate]: {},
    [error]: { above: i18n.t('OryneDetectFail'), below: i18n.t('OryneDetectFailDescription') },
    [versionUnsupport]: { below: unsupported, link },
    [batteryLow]: { below: i18n.t('OryneBatteryLow') },
  };
};

export function OryneOTACheckingUpdate() {
  const close = useClose();
  // Until there is an outcome the state is undefined and counts as checking. The device is read
  // from the store when the check runs, so a repeated check uses the current one.
  const [state = checking, again] = useOutcome(
    () => OryneOtaManager.manager().checkingNewUpdate(stateStore.getState().local.device),
    (found) => found === haveUpdate && open('OryneOTAProgress'),
  );
  // Nothing is left to try in these states, so both closing and OK leave the whole update. During
  // a check or after an error, closing uses the ordinary close of the screen.
  const isFinished = [noUpdate, versionUnsupport, batteryLow].includes(state);
  const { above = '', below, link } = textsOf()[state];
  return (
    <StepPage
      title={i18n.t('OryneChecking')}
      line={above}
      warns={state === error}
      picture={pictures.both}
      onClose={isFinished ? leaveUpdate : close}
      buttons={
        <>
          {state === checking && <Busy />}
          {state === error && <TryAgain onPress={again} />}
          {isFinished && <NavigationButtons confirm onOK={leaveUpdate} />}
        </>
      }
    >
      <CentredText style={stepStyles.text}>{below}</CentredText>
      {link !== undefined && (
        <Touchable hitSlop={12} onPress={() => open('OryneOTAMacFlow')}>
          <Text style={[stepStyles.text, stepStyles.link]}>{link}</Text>
        </Touchable>
      )}
    </StepPage>
  );
}
