import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, PopupFormItem, SwitchContent } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useWatchSetting } from '../parts/useWatchSetting';
import { TimeOfDayPicker, timeRow } from './timePickers';

/** The watch's quiet hours, which may pass midnight. */
function DoNotDisturbPage() {
  const stored = useWatchSetting('noDisturb', ble.getNoDisturb);
  const send = (change: Partial<typeof stored>) => void ble.setNoDisturb({ ...stored, ...change });
  return (
    <FormPage>
      <SwitchContent
        label={i18n.t('settingsLabel.activate')}
        value={stored.isEnabled}
        onConfirm={(isEnabled) => send({ isEnabled })}
      />
      <PopupFormItem
        label="start"
        {...timeRow(stored.startMin)}
        component={TimeOfDayPicker}
        onConfirm={(startMin: number) => send({ startMin })}
      />
      <PopupFormItem
        label="end"
        {...timeRow(stored.endMin)}
        component={TimeOfDayPicker}
        onConfirm={(endMin: number) => send({ endMin })}
      />
    </FormPage>
  );
}

export const DoNotDisturb = sideTab(DoNotDisturbPage, () => ({
  tabBarIconName: 'dnd',
  tabBarColor: '#983fa9',
  tabBarLabel: i18n.t('DONOTDISTURB'),
  filterCondition: lists('INoDisturbProtocol'),
}));
