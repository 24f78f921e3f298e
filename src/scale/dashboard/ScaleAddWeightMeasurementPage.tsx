import dayjs from 'dayjs';
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import type { Picture } from '@/app/config/pictures/picture';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { combineDate, getFormatString } from '@/app/utils/dates/parts';
import { range } from '@/app/utils/lists/ranges';
import { autoFix } from '@/app/utils/text/digits';
import { i18n } from '@/i18n/i18n';
import { DatePickerModal } from '@/screens/reminders/DatePickerModal';
import { TimePickerModal } from '@/screens/reminders/TimePickerModal';
import { useDateOrder } from '@/screens/shared/useDateOrder';
import { mixin, NavigationButtons, SafeAreaView, themes, Toast, Touchable } from '@/ui';
import { FIRST_DAY, NONE } from './figures';
import { scaleColors } from './scaleColors';
import { scaleImages } from './scaleImages';
import { SavingSign } from './parts/SavingSign';
import { useSaving } from './parts/useSaving';
import { offWheels, wholeWeights } from './weights';
import { ContentsPickerModal } from './entry/ContentsPickerModal';
import { bmiOf, isPlausible, limitsOf, newForm, saveWeighIn, unitOf } from './entry/weighInForm';

interface RowProps {
  picture: Picture;
  title: string;
  value: string;
  onPress?: () => void;
}

const AddWeightMeasurementRow = ({ picture, title, value, onPress }: RowProps) => (
  <View style={styles.row}>
    <Image source={picture} contentFit="contain" style={styles.picture} />
    <Text style={styles.name}>{title}</Text>
    <Touchable
      accessibilityLabel={`${title} ${value}`}
      style={[styles.box, !onPress && styles.fixedBox]}
      onPress={onPress}
    >
      <Text style={[styles.value, !onPress && styles.fixedValue]}>{value}</Text>
    </Touchable>
  </View>
);

interface PageProps {
  navigation?: { goBack: () => void };
  /** Inside a card, which brings the ground and the way to close. */
  isComponent?: boolean;
  onClose?: () => void;
}

/** A weigh-in entered by hand. */
export function ScaleAddWeightMeasurementPage({ navigation, isComponent, onClose }: PageProps) {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const [form, setForm] = useState(() => newForm(store.getState()));
  const [picker, setPicker] = useState<'time' | 'date' | 'weight'>();
  const dateOrder = useDateOrder();
  const { save, leave, isSaving } = useSaving(() =>
    navigation ? navigation.goBack() : onClose?.(),
  );
  const { time, date, weight } = form;
  const bmi = bmiOf(form);
  const { maxTime, maxDate } = limitsOf(form);

  const confirm = () => {
    if (isPlausible(bmi)) void save(() => dispatch(saveWeighIn(form)));
    else Toast.show(i18n.t('crazyValueWarning'));
  };
  const field = (name: NonNullable<typeof picker>) => ({
    picture: scaleImages.addWeightMeasurement[name],
    onPress: () => setPicker(name),
  });
  const sheet = (name: typeof picker) => ({
    visible: picker === name,
    onClose: () => setPicker(undefined),
  });
  const weightTitle = i18n.t('settingsLabel.weight');

  return (
    <SafeAreaView forceInset={themes.forceInset[isComponent ? 'never' : 'std']} style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text role="heading" style={styles.title}>
          {i18n.t('AddWeightMeasurementTitle')}
        </Text>
        <View style={styles.rows}>
          <AddWeightMeasurementRow
            {...field('time')}
            title={i18n.t('Hour')}
            value={`${time[0]}:${autoFix(Number(time[1]), 2)}`}
          />
          <AddWeightMeasurementRow
            {...field('date')}
            title={i18n.t('Date')}
            value={dayjs(combineDate(date, [])).format(getFormatString(dateOrder))}
          />
          <AddWeightMeasurementRow
            {...field('weight')}
            title={weightTitle}
            value={offWheels(weight).toFixed(1)}
          />
          <AddWeightMeasurementRow
            picture={scaleImages.addWeightMeasurement.bmi}
            title={i18n.t('BMI')}
            value={bmi?.toFixed(1) ?? NONE}
          />
        </View>
        <NavigationButtons prev confirm onCancel={leave} onOK={confirm} />
      </ScrollView>
      {isSaving && <SavingSign />}
      <TimePickerModal
        {...sheet('time')}
        values={time}
        maxTime={maxTime}
        onOK={(picked) => setForm({ ...form, time: picked })}
      />
      <DatePickerModal
        {...sheet('date')}
        values={date}
        dateFormat={dateOrder}
        minDate={dayjs(FIRST_DAY).toDate()}
        maxDate={maxDate}
        onOK={(picked) => setForm({ ...form, date: picked })}
      />
      <ContentsPickerModal
        {...sheet('weight')}
        title={weightTitle}
        unit={unitOf(form)}
        labels={[weightTitle, i18n.t('tenths')]}
        values={[wholeWeights(form.system).map(String), range(10).map((tenth) => `.${tenth}`)]}
        selectedValues={[String(weight[0]), `.${weight[1]}`]}
        onOK={([whole, tenth]) =>
          setForm({ ...form, weight: [Number(whole), Number(tenth?.slice(1))] })
        }
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: mixin.zoom(24), paddingVertical: 26 },
  title: {
    ...mixin.boldFont(18, themes.color.normalTextColor, 1),
    lineHeight: mixin.line(18, 24),
    textAlign: 'center',
  },
  rows: { flexGrow: 1, justifyContent: 'center', gap: 30, paddingVertical: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: mixin.zoom(12) },
  picture: { width: 40, height: 40 },
  name: { ...mixin.regularFont(16), lineHeight: mixin.line(16, 20), flex: 1 },
  box: {
    width: 120,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: themes.color.black,
  },
  fixedBox: { borderColor: scaleColors.line, backgroundColor: scaleColors.page },
  value: mixin.regularFont(16),
  fixedValue: { color: scaleColors.caption },
});
