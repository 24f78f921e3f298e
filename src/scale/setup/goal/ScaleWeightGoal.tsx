import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { range } from '@/app/utils/lists/ranges';
import { isMetric } from '@/app/utils/units/systems';
import { i18n } from '@/i18n/i18n';
import { storeTarvelExtraProfile } from '@/scale/services/state/writers';
import { pickerStyles } from '@/screens/account/pickerStyles';
import { WheelBand } from '@/screens/account/WheelBand';
import { useGoOn, type GoOn } from '@/screens/shared/useGoOn';
import { cacheProfileAction } from '@/services/account/profile/profileActions';
import { registerProfileAction } from '@/services/account/profile/registerProfileAction';
import { mixin, MultiPicker, NavigationButtons, Picker } from '@/ui';
import { LoadingActivityIndicator } from '@/ui/overlays/LoadingActivityIndicator';
import { Toast } from '@/ui/overlays/Toast';
import { turned, type GoalEntry } from './goalEntry';
import { GoalPage } from './GoalPage';

const PATIENCE_MS = 20_000;

/** Ends the sign-up. A goal that the service didn't take can be confirmed again. */
const send =
  ({ goal, weight, height, unit }: GoalEntry, goOn: GoOn): StoreOperation =>
  (dispatch) => {
    LoadingActivityIndicator.show(PATIENCE_MS);
    dispatch(cacheProfileAction({ weight, weightUnit: unit, height, heightUnit: unit }));
    // The app's own unit follows the one that was chosen last, or the scale would be set up in the other.
    dispatch(AppActions.cacheUnit(unit));
    dispatch(storeTarvelExtraProfile({ goalWeight: goal / 10, goalWeightUnit: unit }));
    const done = (isSaved: boolean) => {
      LoadingActivityIndicator.hide();
      if (isSaved) goOn('SetupByRole');
      else Toast.show(i18n.t('outLineAlert'));
    };
    dispatch(registerProfileAction(done)).catch(() => done(false));
  };

export function ScaleWeightGoal() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const { weight, height, weightUnit } = useSelector(({ cache }: RootState) => cache.profile);
  const [entry, setEntry] = useState<GoalEntry>({
    goal: Math.round(weight * 10),
    weight,
    height,
    unit: weightUnit,
  });
  const whole = Math.floor(entry.goal / 10);
  const offered = isMetric(entry.unit) ? range(20, 201) : range(44, 441);
  // A converted goal may lie just beyond the wheel's ends: it stands there until the wheel is turned.
  const wholes = [...new Set([...offered, whole])].sort((one, other) => one - other);
  const units = i18n.t('enumerable.units.quality');

  return (
    <GoalPage button={<NavigationButtons confirm onOK={() => dispatch(send(entry, goOn))} />}>
      <WheelBand style={pickerStyles.threePickerContainer}>
        <MultiPicker<number | MeasurementSystem>
          style={{ flex: 1 }}
          selectedValue={[whole, entry.goal % 10, entry.unit]}
          onValueChange={(wheels) =>
            setEntry(turned(entry, ...(wheels as [number, number, MeasurementSystem])))
          }
        >
          <Picker accessibilityLabel={i18n.t('selectYourGoal')} {...wheel}>
            {wholes.map((value) => (
              <Picker.Item key={value} value={value} label={String(value)} />
            ))}
          </Picker>
          <Picker accessibilityLabel={i18n.t('tenths')} {...wheel}>
            {range(0, 10).map((value) => (
              <Picker.Item key={value} value={value} label={`.${value}`} />
            ))}
          </Picker>
          <Picker
            accessibilityLabel={i18n.t('settingsLabel.units')}
            {...wheel}
            itemStyle={unitItemStyle}
          >
            {[METRIC, IMPERIAL].map((value) => (
              <Picker.Item key={value} value={value} label={units[value]} />
            ))}
          </Picker>
        </MultiPicker>
      </WheelBand>
    </GoalPage>
  );
}

const { itemStyle, pickerStyle, unitItemStyle } = pickerStyles;
const wheel = { style: { ...pickerStyle, width: mixin.zoom(88) }, itemStyle };
