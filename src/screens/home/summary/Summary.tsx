import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, type PropsWithChildren, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ACTTYPE, DATETYPE, type ActivityName } from '@/app/config/activityTypes';
import type { ActivitySummary, NightsSummary, SleepSummary } from '@/app/store/types/activity';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { useToday } from '@/app/store/useToday';
import { followTimeFormat } from '@/device/protocols/timeFormat/actions';
import { spanOf, type Span } from '@/sync/periods/spanOf';
import { loadSummary } from '@/sync/summary/loadSummary';
import { mixin, SafeAreaView, themes } from '@/ui';
import { AvatarDeviceStatus } from '../AvatarDeviceStatus';
import { PeriodCarousel, type PeriodCarouselProps } from '../carousel/PeriodCarousel';
import { HomeHeader } from '../HomeHeader';
import { colorOfBodyTemperature } from '../temperatureScale';
import { useNetworkBack } from '../useNetworkBack';
import { ACT_CONFIG, toShow } from './activities';
import { ActivityAreaChart } from './charts/ActivityAreaChart';
import { BodyTemperatureChart } from './charts/BodyTemperatureChart';
import { HeartRateChart } from './charts/HeartRateChart';
import { shownValues } from './shownValues';
import { SleepDial } from './sleep/SleepDial';
import { SleepLabels } from './sleep/SleepLabels';
import { SleepStrips } from './sleep/SleepStrips';
import { SummaryProgressHeader } from './SummaryProgressHeader';
import { useGoal } from './useGoal';

/** Chooses the period of the details. */
const SummaryCarousel = (props: Omit<PeriodCarouselProps, 'load'>) => (
  <PeriodCarousel {...props} load={loadSummary} />
);

const readAgain = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  const { period, dateType } = getState().cache.summary;
  if (period) await dispatch(loadSummary(period, dateType));
};

/** One activity over a day, a week or a month. */
export function Summary() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  useNetworkBack(() => dispatch(readAgain()));
  const isConnect = useSelector(({ local }: RootState) => local.device.isConnect);
  useEffect(() => {
    if (isConnect) void followTimeFormat();
  }, [isConnect]);
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      <HomeHeader />
      <AvatarDeviceStatus />
      <SummaryContent onBack={() => navigation.isFocused() && navigation.goBack()} />
    </SafeAreaView>
  );
}

function SummaryContent({ onBack }: { onBack: () => void }) {
  const { activity, period, dateType, result } = useSelector(
    ({ cache }: RootState) => cache.summary,
  );
  const today = useToday();
  const span = useMemo(() => spanOf(period || [today], dateType), [period, dateType, today]);
  if (!activity) return null;
  const strip = (color: string) => (
    <SummaryCarousel selectedDate={span.days[0]} dateType={dateType} activeColor={color} />
  );
  const layout = { activity, span, strip, onBack };
  return activity === ACTTYPE.SLEEP ? (
    <SleepSummaryLayout {...layout} result={result as SleepSummary | NightsSummary | undefined} />
  ) : (
    <ChartSummaryLayout {...layout} result={result as ActivitySummary | undefined} />
  );
}

interface LayoutProps<Result> {
  activity: ActivityName;
  span: Span;
  /** Always of the span's kind: a week's rows never come to a day's chart. */
  result: Result | undefined;
  strip: (color: string) => ReactNode;
  onBack: () => void;
}

function SleepSummaryLayout(props: LayoutProps<SleepSummary | NightsSummary>) {
  const { activity, span, result, strip, onBack } = props;
  const goal = useGoal(activity, span);
  const night = result as SleepSummary | undefined;
  return (
    <>
      {strip(ACT_CONFIG[activity].color)}
      {span.kind === DATETYPE.DAY ? (
        <Rest>
          <SleepDial data={night?.data} show={toShow(activity, night?.value)} onBack={onBack} />
          <SleepLabels night={night} goal={goal} />
        </Rest>
      ) : (
        <SleepStrips span={span} nights={(result as NightsSummary | undefined)?.data} />
      )}
    </>
  );
}

const noPoints: ActivitySummary['data'] = [];

function ChartSummaryLayout({
  activity,
  span,
  result,
  strip,
  onBack,
}: LayoutProps<ActivitySummary>) {
  const unit = useSelector(({ local }: RootState) => local.unit);
  const is12hours = useSelector(({ cache }: RootState) => cache.settings.timeAndDate.is12hours);
  const goal = useGoal(activity, span);
  const values = useMemo(
    () => result && shownValues(activity, result, unit),
    [activity, result, unit],
  );
  const isTemperature = activity === ACTTYPE.BODY_TEMPERATURE;
  const color = isTemperature
    ? colorOfBodyTemperature(values?.value ?? 0, unit)
    : ACT_CONFIG[activity].color;
  const chart = { data: values?.data ?? noPoints, span, is12hours };
  return (
    <Rest>
      {isTemperature ? (
        <BodyTemperatureChart {...chart} unit={unit} />
      ) : activity === ACTTYPE.HRATE ? (
        <HeartRateChart {...chart} color={color} />
      ) : (
        <ActivityAreaChart {...chart} color={color} />
      )}
      <View style={styles.strip}>{strip(color)}</View>
      <SummaryProgressHeader
        activity={activity}
        pageColor={color}
        values={values}
        goal={goal}
        dateType={span.kind}
        onBack={onBack}
      />
    </Rest>
  );
}

/** Fills what is left of the page, and scrolls on phones where that is too little. */
const Rest = ({ children }: PropsWithChildren) => (
  <ScrollView
    bounces={false}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.rest}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
  rest: { flexGrow: 1 },
  strip: { marginTop: mixin.zoom(4) },
});
