/*
 * Shows one stored mode as two switches: the first is on for HANDS, the second for anything else.
 * Pressing either goes through choose, which writes a single mode to the watch.
 */
import { PowerOffMode } from '@/app/config/watchAnswers';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, SwitchContent } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useWatchSetting } from '../parts/useWatchSetting';

const { HANDS_RUNNING: HANDS, HANDS_RUNNING_AND_ACTIVITY_TRACKING: TRACKING } = PowerOffMode;

/** What a switched-off watch keeps doing. One of the two is always on. */
function PowerModePage() {
  const { held, change } = useWatchSetting('powerOffMode', ble.getPowerOffMode);
  const { mode } = held;
  // The position reported by the switch is ignored, as the current mode decides. Pressing the
  // first switch in HANDS sends TRACKING, and in any other mode it sends HANDS, so turning one off
  // turns the other on.
  const choose = (own: PowerOffMode, other: PowerOffMode) =>
    change(() => ble.setPowerOffMode({ mode: mode === own ? other : own }));
  return (
    <FormPage>
      <SwitchContent
        label={i18n.t('settingsLabel.handsRunning')}
        value={mode === HANDS}
        onConfirm={() => choose(HANDS, TRACKING)}
      />
      <SwitchContent
        label={i18n.t('settingsLabel.activityTracking')}
        value={mode !== HANDS}
        onConfirm={() => choose(TRACKING, HANDS)}
      />
    </FormPage>
  );
}

export const PowerMode = sideTab(PowerModePage, () => ({
  tabBarIconName: 'powerMode',
  tabBarColor: '#d1eb74',
  tabBarLabel: i18n.t('POWEROFFMODE'),
  filterCondition: lists('IPowerOffModeProtocol'),
}));
