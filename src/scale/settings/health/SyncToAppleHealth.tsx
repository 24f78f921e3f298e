import { useEffect, useState } from 'react';
import { requireModule } from '@/app/calls/missingModules';
import { healthPictures } from '@/app/config/pictures/settings';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import {
  ALLOWED,
  APPLE_HEALTH_TOOL,
  EXPORTABLE,
  type AppleHealthKind,
} from '@/scale/services/health/appleHealth';
import { showCard } from '@/scale/setup/showCard';
import { useClose } from '@/screens/shared/useClose';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { IToast } from '@/ui/overlays/IToast';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { useClosingBackKey } from '@/ui/overlays/useClosingBackKey';
import { HealthTypeRow } from '../pieces';
import { ExportPage } from './ExportPage';

const TOAST_MS = 700;

const rows = [
  { kind: 'HKQuantityTypeIdentifierBodyMass', title: 'settingsLabel.weight', icon: 0 },
  { kind: 'HKQuantityTypeIdentifierBodyFatPercentage', title: 'FatMass', icon: 5 },
  { kind: 'HKQuantityTypeIdentifierBodyMassIndex', title: 'BMI', icon: 3 },
  { kind: 'HKQuantityTypeIdentifierHeartRate', title: 'HeartRate', icon: 8 },
] as const;

function Choice({ close }: { close: () => void }) {
  const oneAtATime = useOneAtATime();
  const [ticked, setTicked] = useState<AppleHealthKind[]>([]);
  useEffect(() => {
    APPLE_HEALTH_TOOL.getCombinePermissions().then(
      (states) =>
        setTicked(rows.map(({ kind }) => kind).filter((kind) => states[kind] === EXPORTABLE)),
      noop,
    );
  }, []);

  async function onCheckboxOption(kind: AppleHealthKind) {
    if (ticked.includes(kind)) return setTicked((all) => all.filter((one) => one !== kind));
    if (!requireModule('HealthKitModule')) return;
    const statuses = await APPLE_HEALTH_TOOL.appleHealthPermission();
    if (statuses[kind] === ALLOWED) setTicked((all) => [...all, kind]);
    else showCard([i18n.t('AlertTurnOnAppleHeathPermission')]);
  }

  const onGotoSync = () =>
    oneAtATime(async () => {
      await APPLE_HEALTH_TOOL.choose(ticked);
      IToast.showWithCompleted(await APPLE_HEALTH_TOOL.gotoSync(), TOAST_MS, close);
    });

  return (
    <ExportPage
      module="HealthKitModule"
      logo={healthPictures.appleHealth}
      text={i18n.t('syncToAppleHealthDetails')}
      onBack={close}
      onOK={onGotoSync}
    >
      {rows.map(({ kind, title, icon }) => (
        <HealthTypeRow
          key={kind}
          icon={icon}
          title={i18n.t(title)}
          checked={ticked.includes(kind)}
          onPress={() => void onCheckboxOption(kind).catch(noop)}
        />
      ))}
    </ExportPage>
  );
}

export function SyncToAppleHealth() {
  return <Choice close={useClose()} />;
}

/** A layer keeps the back key to itself. */
function ChoiceInLayer({ close }: { close: () => void }) {
  useClosingBackKey(close);
  return <Choice close={close} />;
}

export function showOverAll(): void {
  const layer = OverlayStack.show(<ChoiceInLayer close={() => layer.hide()} />);
}
