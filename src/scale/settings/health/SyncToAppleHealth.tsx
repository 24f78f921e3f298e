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
  type AppleHealthTicks,
} from '@/scale/services/health/appleHealth';
import { showCard } from '@/scale/setup/showCard';
import { useClose } from '@/screens/shared/useClose';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { IToast } from '@/ui/overlays/IToast';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { useClosing } from '@/ui/overlays/useClosing';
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
  const oneAtATime = useOneAtATime('service');
  /** What isn't known yet and nobody has pressed has no entry, and stays as it was chosen before. */
  const [ticks, setTicks] = useState<AppleHealthTicks>({});
  useEffect(() => {
    APPLE_HEALTH_TOOL.getCombinePermissions().then((states) => {
      const read = rows.map(({ kind }) => [kind, states[kind] === EXPORTABLE]);
      setTicks((pressed) => ({ ...Object.fromEntries(read), ...pressed }));
    }, noop);
  }, []);

  async function onCheckboxOption(kind: AppleHealthKind) {
    if (ticks[kind]) return setTicks((all) => ({ ...all, [kind]: false }));
    if (!requireModule('HealthKitModule')) return;
    const statuses = await APPLE_HEALTH_TOOL.appleHealthPermission();
    if (statuses[kind] === ALLOWED) setTicks((all) => ({ ...all, [kind]: true }));
    else showCard([i18n.t('AlertTurnOnAppleHeathPermission')]);
  }

  const onGotoSync = () =>
    oneAtATime(async () => {
      await APPLE_HEALTH_TOOL.choose(ticks);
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
          checked={!!ticks[kind]}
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
  useClosing(close);
  return <Choice close={close} />;
}

export function showOverAll(): void {
  const layer = OverlayStack.show(<ChoiceInLayer close={() => layer.hide()} />);
}
