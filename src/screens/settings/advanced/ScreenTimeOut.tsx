/*
 * Lets the wearer pick how many seconds the watch's screen stays lit. The page shows the held time
 * and offers a wheel of six choices. A confirmed choice is sent together with the level already in
 * the setting, which has no row here and would otherwise be missing from the call.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { isCorvik3 } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { FormPage, PopupFormItem, WheelPicker, type EditorProps } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useWatchSetting } from '../parts/useWatchSetting';
import { itemsOf, minutesText } from '../parts/wheelItems';

/**
 * Below 60 the text is in seconds, from there on in minutes: 30 stays 30, and 300 becomes 5.
 */
const textOf = (seconds: number) =>
  seconds < 60 ? `${seconds} ${i18n.t('sec')}` : minutesText(seconds / 60);

function ScreenTimeOutPicker({ defaultValue = 5, ...editor }: EditorProps<number>) {
  // The last choice depends on the device: 180 seconds, shown as 3 minutes, where isCorvik3 holds,
  // and 300, shown as 5, elsewhere.
  const longest = useSelector(({ local }: RootState) => (isCorvik3(local.device.type) ? 180 : 300));
  const items = itemsOf([5, 10, 15, 30, 60, longest], textOf);
  return <WheelPicker {...editor} defaultValue={defaultValue} items={items} />;
}

/** How long the watch's screen stays lit. */
function ScreenTimeOutPage() {
  const { held, mayOpen, change } = useWatchSetting('screenTimeOut', ble.getScreenTimeOutConfig);
  return (
    <FormPage mayOpen={mayOpen}>
      <PopupFormItem
        label="time"
        value={held.time}
        displayValue={textOf(held.time)}
        component={ScreenTimeOutPicker}
        onConfirm={(time: number) =>
          change(({ level }) => ble.setScreenTimeOutConfig({ level, time }))
        }
      />
    </FormPage>
  );
}

export const ScreenTimeOut = sideTab(ScreenTimeOutPage, () => ({
  tabBarIconName: 'sto',
  tabBarColor: '#ec7b7d',
  tabBarLabel: i18n.t('SCREENTIMEOUT'),
  filterCondition: lists('IBacklightProtocol'),
}));
