/*
 * Edits the watch's sleep schedule: bedtime, waking time and, if the watch supports it, a switch.
 * Each control gives updateSleep its own field, which is merged into the current setting and sent
 * with the rest. The limits of both times come from one flat list, cut into pairs by rangeAt.
 */
import { wholeWeek } from '@/app/utils/dates/weekDays';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, PopupFormItem, SwitchContent } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useOffered, useWatchSetting } from '../parts/useWatchSetting';
import { SleepTimePicker, timeRow } from './timePickers';

type Range = [number, number];

/** When the watch expects its wearer to sleep. */
function SleepPage() {
  const { held, mayOpen, change } = useWatchSetting('sleep', ble.getSleepConfig);
  const hasSwitch = useOffered(ble.isSupportSleepSwitch, false);
  // The first two numbers bound bedTime and the next two awakeTime. With [1200, 1400, 300, 700],
  // rangeAt(0) gives [1200, 1400] and rangeAt(2) gives [300, 700]. A list shorter than four gives
  // undefined for both.
  const bounds = useOffered(ble.getSleepBeginEndTimeSelectionRangeConfig, []);
  const rangeAt = (first: number) =>
    bounds.length >= 4 ? (bounds.slice(first, first + 2) as Range) : undefined;

  const updateSleep = (wanted: Partial<typeof held>) =>
    change((now) => {
      // A missing or empty repeat becomes the whole week, as a copy, so that the shared wholeWeek
      // isn't handed out.
      const repeat = now.repeat?.length ? now.repeat : [...wholeWeek];
      return ble.setSleepConfig({ ...now, ...wanted, repeat });
    });

  return (
    <FormPage mayOpen={mayOpen}>
      {hasSwitch && (
        <SwitchContent
          label={i18n.t('settingsLabel.activate')}
          value={held.activate}
          onConfirm={(activate) => updateSleep({ activate })}
        />
      )}
      <PopupFormItem
        label="bedTime"
        {...timeRow(held.bedTime)}
        component={SleepTimePicker}
        timeRange={rangeAt(0)}
        onConfirm={(bedTime: number) => updateSleep({ bedTime })}
      />
      <PopupFormItem
        label="awakeTime"
        {...timeRow(held.awakeTime)}
        component={SleepTimePicker}
        timeRange={rangeAt(2)}
        onConfirm={(awakeTime: number) => updateSleep({ awakeTime })}
      />
    </FormPage>
  );
}

export const Sleep = sideTab(SleepPage, () => ({
  tabBarIconName: 'sleep3',
  tabBarColor: '#515dd5',
  tabBarLabel: i18n.t('SLEEP'),
  filterCondition: lists('ISleepProtocol'),
}));
