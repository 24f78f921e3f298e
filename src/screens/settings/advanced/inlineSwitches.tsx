import { View } from 'react-native';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { Switch, type IconName } from '@/ui';
import { lists, sideTab } from '../sideTab';
import { useWatchSetting } from '../parts/useWatchSetting';

interface InlineSwitch {
  label: 'TRACKING' | 'RESTINGCALORIES' | 'LARGETEXT' | 'WRISTFLICK' | 'LEFTMODE';
  icon: IconName;
  color: string;
  protocol: string;
  setting: 'tracking' | 'calories' | 'largeText' | 'wristFlick' | 'leftHand';
  read: () => Promise<unknown>;
  write: (value: { isEnable: boolean }) => Promise<unknown>;
  /** The switch is on while the watch's flag is off. */
  isInverse?: boolean;
}

/** A setting that is one switch, which stands in its row of the list. */
function inlineSwitch(row: InlineSwitch) {
  const { label, setting, read, write, isInverse = false } = row;
  function SettingSwitch() {
    const { held, change } = useWatchSetting(setting, read);
    return (
      // The rows are a little wider than the list that shows them.
      <View style={{ marginRight: 2 }}>
        <Switch
          accessibilityLabel={i18n.t(label)}
          value={held.isEnable !== isInverse}
          onConfirm={(on) => change(() => write({ isEnable: on !== isInverse }))}
        />
      </View>
    );
  }
  return sideTab(SettingSwitch, () => ({
    tabBarIconName: row.icon,
    tabBarColor: row.color,
    tabBarLabel: i18n.t(label),
    filterCondition: lists(row.protocol),
    extrasMode: true,
    tabBarOnPress: noop,
  }));
}

export const Tracking = inlineSwitch({
  label: 'TRACKING',
  icon: 'running',
  color: '#ffa100',
  protocol: 'IActivityTrackingProtocol',
  setting: 'tracking',
  read: ble.getTrackingConfig,
  write: ble.setTrackingConfig,
});

export const Calories = inlineSwitch({
  label: 'RESTINGCALORIES',
  icon: 'calorie',
  color: '#e38641',
  protocol: 'ICalorieTypeProtocol',
  setting: 'calories',
  read: ble.getCaloriesConfig,
  write: ble.setCaloriesConfig,
});

export const LargeText = inlineSwitch({
  label: 'LARGETEXT',
  icon: 'largeText',
  color: '#1e5166',
  protocol: 'ILargeTextProtocol',
  setting: 'largeText',
  read: ble.getLargeTextConfig,
  write: ble.setLargeTextConfig,
});

export const WristFlick = inlineSwitch({
  label: 'WRISTFLICK',
  icon: 'wristFlick',
  color: '#f2c14a',
  protocol: 'IHandUpProtocol',
  setting: 'wristFlick',
  read: ble.getWristFlickConfig,
  write: ble.setWristFlickConfig,
});

/** The watch keeps whether it is on the left wrist; left-handed people wear it on the right one. */
export const LeftHand = inlineSwitch({
  label: 'LEFTMODE',
  icon: 'leftHand',
  color: '#6bb88e',
  protocol: 'ILeftHandProtocol',
  setting: 'leftHand',
  read: ble.getLeftHandConfig,
  write: ble.setLeftHandConfig,
  isInverse: true,
});
