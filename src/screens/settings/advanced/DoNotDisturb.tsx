/*
 * Edits the watch's do-not-disturb setting through a switch and two times of day. Each control
 * gives send its own field, which is merged into the current setting and written to the watch as a
 * whole.
 */
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { FormPage, PopupFormItem, SwitchContent } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useWatchSetting } from '../parts/useWatchSetting';
import { TimeOfDayPicker, timeRow } from './timePickers';

/** The watch's quiet hours, which may pass midnight. */
function DoNotDisturbPage() {
  const { held, mayOpen, change } = useWatchSetting('noDisturb', ble.getNoDisturb);
  // The merge uses the value that change hands over and not held, which belongs to the last
  // render. The two times aren't compared, so an end before the start is sent as it is.
  const send = (wanted: Partial<typeof held>) =>
    change((now) => ble.setNoDisturb({ ...now, ...wanted }));
  return (
    <FormPage mayOpen={mayOpen}>
      <SwitchContent
        label={i18n.t('settingsLabel.activate')}
        value={held.isEnabled}
        onConfirm={(isEnabled) => send({ isEnabled })}
      />
      <PopupFormItem
        label="start"
        {...timeRow(held.startMin)}
        component={TimeOfDayPicker}
        onConfirm={(startMin: number) => send({ startMin })}
      />
      <PopupFormItem
        label="end"
        {...timeRow(held.endMin)}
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
