import { StackActions, useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAppEvent } from '@/app/events/useAppEvent';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { Route } from '@/app/navigation/routes';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { useToday } from '@/app/store/useToday';
import { useParams } from '@/screens/shared/useParams';
import { InfoButton } from '../information/InfoButton';
import { getHeaderTitle, metrics, selectedItemsOfGroup } from '../metrics';
import { ScaleHeaderBar } from '../parts/ScaleHeaderBar';
import { ScalePage } from '../parts/ScalePage';
import { useUnits } from '../useUnits';
import { goalIn } from '../weights';
import { ScaleChartCard } from './ScaleChartCard';
import { MetricSelector, RangeTabs, WindowRow } from './selectors';
import { useChartDays } from './useChartDays';
import { canPressNext, moved, timeTitle, windowsAt, type RangeKey } from './windows';

/** A pair of metrics, or the heart rate, over a week, a month, three months or a year. */
export function ScaleChart() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { selectedItem, lastMeasurementDate } = useParams<'ScaleChart'>();
  const [group, onChangeGroup] = useState(
    metrics.find(({ name }) => name === selectedItem)?.group ?? 0,
  );
  const [timeUnit, onPressTimeUnit] = useState<RangeKey>('default');
  const [date, setDate] = useState(() => windowsAt(dayjs()));
  const window = date[timeUnit];
  const today = useToday();
  const units = useUnits();
  const goalWeight = useSelector(({ local, iot }: RootState) =>
    goalIn(local.unit, iot.tarvel.extraProfile),
  );
  const { $data, onCheckIfNeedLoadData } = useChartDays(lastMeasurementDate, window, units);
  // The reference pages may lie on top.
  useAppEvent('goBackToDashBoard', () =>
    navigation.dispatch(StackActions.popTo('ScaleDashboard' satisfies Route)),
  );

  const onDateArrowButtonPress = (isBack: boolean) => {
    if (!isBack && !canPressNext(window, today)) return;
    const next = moved(date, timeUnit, isBack);
    setDate(next);
    onCheckIfNeedLoadData(date, next);
  };

  const item = selectedItemsOfGroup(group);
  const explain = () => {
    const title = item.map(({ name }) => getHeaderTitle(name));
    dispatch(navigateAction('Information', { params: { item, title } }));
  };

  return (
    <ScalePage>
      <ScaleHeaderBar
        goBack
        backOnPress={navigation.goBack}
        right={item.length > 1}
        customRightIcon={<InfoButton size={20} onPress={explain} />}
      />
      <MetricSelector selected={group} onSelect={onChangeGroup} />
      <RangeTabs selected={timeUnit} onSelect={onPressTimeUnit} />
      <WindowRow
        title={timeTitle(timeUnit, window)}
        canPressNext={canPressNext(window, today)}
        onMove={onDateArrowButtonPress}
      />
      {item.map((metric, at) => (
        <ScaleChartCard
          key={`${at} of ${item.length}`}
          {...{ metric, timeUnit, window, $data, units, goalWeight, onDateArrowButtonPress }}
        />
      ))}
    </ScalePage>
  );
}
