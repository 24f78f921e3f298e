/*
 * Shows the heart-rate settings of the connected watch and sends each change back to it. The rows
 * start from what the watch last told, through useWatchSetting, while the choices in the wheels
 * come from local.heartAlert in the store. A change goes through one of two senders, for the timer
 * or for the alert, which lay the new field over a setting read again just before.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { rangeList } from '@/app/utils/lists/ranges';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import {
  FormPage,
  PopupFormItem,
  SwitchContent,
  WheelPicker,
  type EditorProps,
} from '@/screens/shared/form';
import { lists, sideTab } from '../sideTab';
import { useOffered, useWatchSetting } from '../parts/useWatchSetting';
import { itemsOf, minutesText } from '../parts/wheelItems';

/**
 * In seconds, so 5 minutes; it also stands in for an interval of 0.
 */
const USUAL_INTERVAL = 300;

const intervalText = (seconds: number) => minutesText(seconds / 60);
const rateText = (rate: number) => `${rate} ${i18n.t('bpm')}`;

function HeartRateIntervalPicker({
  defaultValue = USUAL_INTERVAL,
  ...editor
}: EditorProps<number>) {
  const interval = useSelector((state: RootState) => state.local.heartAlert.interval);
  const items = itemsOf(rangeList(interval), intervalText);
  return <WheelPicker {...editor} defaultValue={defaultValue} items={items} />;
}

/**
 * The rates arrive as strings and itemsOf turns them into numbers. The page filters them so that
 * the low bound stays below the high one: with highHr at 120, the low wheel ends at 119 at the
 * latest.
 */
function HeartRateBpmPicker(props: EditorProps<number> & { rangeList: string[] }) {
  const { rangeList: rates, defaultValue = 180, ...editor } = props;
  return <WheelPicker {...editor} defaultValue={defaultValue} items={itemsOf(rates, rateText)} />;
}

/** How often the watch takes the pulse, and beyond which rates it alerts. */
function HeartRatePage() {
  // The void matters: React would take a returned promise for a clean-up function.
  useEffect(() => void ble.getHeartAlertConfig(), []);
  const { held, mayOpen, change } = useWatchSetting('heartRate', ble.getHeartRateConfig);
  const hasAlert = useOffered(ble.isSupportHeartRateAlert, true);
  const { minAlert, maxAlert } = useSelector((state: RootState) => state.local.heartAlert);
  const { autoTrack, hrRangeAlert, lowHr, highHr } = held;
  // With || an interval of 0 falls back as well, which ?? would let through.
  const every = held.every || USUAL_INTERVAL;

  // The fallback comes before the wanted fields, so a chosen interval wins. Switching autoTrack
  // while the watch holds 0 sends 300; choosing 600 sends 600.
  const updateTimer = (wanted: Partial<typeof held>) =>
    change((now) =>
      ble.setHrTimerConfig({ ...now, every: now.every || USUAL_INTERVAL, ...wanted }),
    );
  const updateAlert = (wanted: Partial<typeof held>) =>
    change((now) => ble.setHrAlertConfig({ ...now, ...wanted }));

  return (
    <FormPage mayOpen={mayOpen}>
      <SwitchContent
        label={i18n.t('settingsLabel.autoTrack')}
        value={autoTrack}
        onConfirm={(on) => updateTimer({ autoTrack: on })}
      />
      {autoTrack && (
        <PopupFormItem
          label="every"
          value={every}
          displayValue={intervalText(every)}
          component={HeartRateIntervalPicker}
          onConfirm={(seconds: number) => updateTimer({ every: seconds })}
        />
      )}
      {hasAlert && (
        <SwitchContent
          label={i18n.t('settingsLabel.hrRangeAlert')}
          value={hrRangeAlert}
          onConfirm={(on) => updateAlert({ hrRangeAlert: on })}
        />
      )}
      {hrRangeAlert && (
        <>
          <PopupFormItem
            label="lowHr"
            value={lowHr}
            displayValue={rateText(lowHr)}
            component={HeartRateBpmPicker}
            rangeList={rangeList(minAlert).filter((rate) => Number(rate) < highHr)}
            onConfirm={(rate: number) => updateAlert({ lowHr: rate })}
          />
          <PopupFormItem
            label="highHr"
            value={highHr}
            displayValue={rateText(highHr)}
            component={HeartRateBpmPicker}
            rangeList={rangeList(maxAlert).filter((rate) => Number(rate) > lowHr)}
            onConfirm={(rate: number) => updateAlert({ highHr: rate })}
          />
        </>
      )}
    </FormPage>
  );
}

/**
 * The label is looked up when sideTab calls this function.
 */
export const HeartRate = sideTab(HeartRatePage, () => ({
  tabBarIconName: 'heartRate',
  tabBarColor: '#cf322b',
  tabBarLabel: i18n.t('HEARTRATE'),
  filterCondition: lists('IHeartRateProtocol'),
}));
