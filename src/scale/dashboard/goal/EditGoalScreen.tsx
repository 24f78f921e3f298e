/*
 * Lets a person set the goal weight on two wheels, one for whole units and one for tenths. The
 * wheels start from the previous goal and live in local state until confirmation, when they are
 * joined to one number and dispatched through `saveGoal`. The saving hook runs that request,
 * supplies the sign shown meanwhile and the way to leave.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { range } from '@/app/utils/lists/ranges';
import { isMetric } from '@/app/utils/units/systems';
import { i18n } from '@/i18n/i18n';
import { mixin, MultiPicker, NavigationButtons, Picker, screenStyles, themes } from '@/ui';
import { scaleColors } from '../scaleColors';
import { ScaleHeaderBar } from '../parts/ScaleHeaderBar';
import { scaleImages } from '../scaleImages';
import { ScaleCard, ScalePage } from '../parts/ScalePage';
import { SavingSign } from '../parts/SavingSign';
import { useSaving } from '../parts/useSaving';
import { offWheels, onWheels, wholeWeights, type WheelWeight } from '../weights';
import { previousGoal, saveGoal } from './goal';

const { zoom } = mixin;

export function EditGoalScreen() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  // One unit serves the rows of the wheel, the label beside it and the saved goal, so the number
  // is sent in the unit in which it was read.
  const unit = useSelector(({ local }: RootState) => local.unit);
  // A person without a goal starts from the profile's weight, as `previousGoal` falls back to it;
  // 0 means that neither is known.
  const previous = useSelector(previousGoal);
  // The initializer runs on the first render only, so a goal that changes in the store later
  // doesn't move the wheels under the person's finger. A previous goal of 0 starts them at 65.
  const [goal, setGoal] = useState(() => onWheels(previous || 65, unit));
  // The person may have gone to another tab while it saved.
  const { save, leave, isSaving } = useSaving(() => navigation.isFocused() && navigation.goBack());

  return (
    <ScalePage>
      <ScaleHeaderBar />
      <ScaleCard style={styles.card}>
        <Text role="heading" style={styles.title}>
          {i18n.t('EDIT_GOAL')}
        </Text>
        <View style={styles.row}>
          <Image source={scaleImages.goal} contentFit="contain" style={styles.flag} />
          <Image
            source={scaleImages.goalWeight.editGoalLine}
            contentFit="contain"
            style={styles.line}
          />
          <MultiPicker<number>
            selectedValue={goal}
            onValueChange={(turned) => setGoal(turned as WheelWeight)}
          >
            <Picker accessibilityLabel={i18n.t('goalWeight')} {...wheel}>
              {wholeWeights(unit).map((whole) => (
                <Picker.Item key={whole} value={whole} label={String(whole)} />
              ))}
            </Picker>
            <Picker accessibilityLabel={i18n.t('tenths')} {...wheel}>
              {range(10).map((tenth) => (
                <Picker.Item key={tenth} value={tenth} label={`.${tenth}`} />
              ))}
            </Picker>
          </MultiPicker>
          <Text style={styles.unit}>{isMetric(unit) ? 'kg' : 'lb'}</Text>
        </View>
        <NavigationButtons
          prev
          confirm
          onCancel={leave}
          onOK={() => void save(() => dispatch(saveGoal(offWheels(goal), unit)))}
        />
        {isSaving && <SavingSign />}
      </ScaleCard>
    </ScalePage>
  );
}

/**
 * Both wheels share these props. They stand outside the component, so each render passes the same
 * style objects, and they are read only when it renders, after the module has been evaluated.
 */
const wheel = {
  style: { width: zoom(80), height: zoom(280) },
  itemStyle: { selectedItemColor: scaleColors.teal },
};

const styles = StyleSheet.create({
  card: {
    maxHeight: 0.75 * screenStyles.height,
    justifyContent: 'space-between',
    paddingVertical: zoom(28),
  },
  title: { ...mixin.boldFont(20, themes.color.normalTextColor, 1), textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: zoom(8) },
  flag: { width: zoom(40), height: zoom(40) },
  line: { width: zoom(15), height: zoom(200) },
  unit: {
    ...mixin.regularFont(22, scaleColors.text),
    lineHeight: mixin.line(22, 28),
    width: zoom(55),
  },
});
