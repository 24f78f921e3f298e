/*
 * Edits the watch's clock format and, where there are orders to offer, its date order. The rows
 * work with texts, so a choice is turned back into the setting's own value before send merges it
 * into the current setting and writes the whole to the watch.
 */
import { WatchDateFormat } from '@/app/config/dateOrders';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { isVirell } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { FormPage, PopupFormItem } from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useOffered, useWatchSetting } from '../parts/useWatchSetting';

const { MMDDYY, DDMMYY, YYMMDD } = WatchDateFormat;

const formats = { 'MM/DD/YY': MMDDYY, 'DD/MM/YY': DDMMYY, 'YY/MM/DD': YYMMDD };
const texts = Object.keys(formats) as (keyof typeof formats)[];
/**
 * Searches formats from value to text and gives undefined for an order that has no text. The page
 * drops such orders from its options through flatMap, since the empty array adds no entry.
 */
const textOf = (format: WatchDateFormat) => texts.find((text) => formats[text] === format);

/** How the watch writes the time and the date. */
function TimeAndDatePage() {
  const { held, mayOpen, change } = useWatchSetting('timeAndDate', ble.getTimeAndDateConfig);
  // An empty list hides the date row altogether.
  const orders = useOffered(ble.getSupportedTimeFormat, [MMDDYY, DDMMYY]);
  const send = (wanted: Partial<typeof held>) =>
    change((now) => ble.setTimeAndDateConfig({ ...now, ...wanted }));
  return (
    <FormPage mayOpen={mayOpen}>
      <PopupFormItem
        label="timeFormat"
        options={['12hours', '24hours'] as const}
        value={held.is12hours ? '12hours' : '24hours'}
        onConfirm={(clock) => send({ is12hours: clock === '12hours' })}
      />
      {orders.length > 0 && (
        <PopupFormItem
          label="dateFormat"
          options={orders.flatMap((order) => textOf(order) ?? [])}
          value={textOf(held.date)}
          onConfirm={(text) => send({ date: formats[text] })}
        />
      )}
    </FormPage>
  );
}

/**
 * The device type is read from the store each time this function runs, so the label follows the
 * device known at that moment.
 */
export const TimeAndDate = sideTab(TimeAndDatePage, () => ({
  tabBarIconName: 'tad',
  tabBarColor: '#ffe868',
  tabBarLabel: i18n.t(isVirell(stateStore.getState().local.device.type) ? 'TIME' : 'TIMEANDDATE'),
  filterCondition: lists('ITimeFormatProtocol'),
}));
