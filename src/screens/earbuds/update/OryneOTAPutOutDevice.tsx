/*
 * Asks the user to take one earbud out and leave the other in the case, once for each side. Both
 * exported pages draw TakeOut, which also ends the manager's session when the page is removed.
 * Next leads to the scan page.
 */
import { useEffect } from 'react';
import { requireModule } from '@/app/calls/missingModules';
import { earbudsUpdatePictures as pictures } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { useBackKey } from '@/screens/shared/useBackKey';
import { OryneOtaManager } from '@/services/earbuds/OryneOtaManager';
import { NavigationButtons } from '@/ui';
import { StepPage, Steps } from './StepPage';
import { leaveUpdate, open } from './steps';

function TakeOut({ side }: { side: 'left' | 'right' }) {
  useBackKey(leaveUpdate);
  // The other pages of this earbud's turn lie on this one: with it the update ends, unless it is the other one's turn.
  useEffect(() => {
    const manager = OryneOtaManager.manager();
    return () => {
      // The side is read at unmount, not at mount: if it has become 'right' by then, the left
      // page's cleanup leaves the session running.
      if (manager.side === side) manager.exitFota();
    };
  }, [side]);
  // Indexes into the translated pairs, left first: for 'right', own is 1 and other is 0.
  const [own, other] = side === 'left' ? ([0, 1] as const) : ([1, 0] as const);
  // The next page opens only if requireModule returns something truthy.
  return (
    <StepPage
      title={i18n.t('OryneSoftwareUpdate')}
      line={i18n.t('OryneConnectPhone')[own]}
      picture={pictures[`${side}TakenOut`]}
      buttons={
        <NavigationButtons
          prev
          next
          onCancel={leaveUpdate}
          onOK={() => requireModule('WearableModule') && open('OryneOTAScanDevice')}
        />
      }
    >
      <Steps
        lines={[
          i18n.t('OryneOpenBluetooth'),
          i18n.t('OryneTakeout')[own],
          i18n.t('OryneEnsureAnotherOneInTheChargingCase')[other],
          i18n.t('OryneCloseCharingCase'),
          i18n.t('OryneNext'),
        ]}
      />
    </StepPage>
  );
}

export const OryneOTAPutOutDevice = () => <TakeOut side="left" />;
export const OryneOTAPutOutDeviceRight = () => <TakeOut side="right" />;
