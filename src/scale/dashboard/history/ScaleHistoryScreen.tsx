/*
 * Lists the weigh-ins of a selected month under its statistics, with a strip of months to choose
 * from. The rows come from the store. Selecting a month or changing the units starts a read that
 * updates it, and the list follows through the selector. From here a weigh-in can be added, opened
 * in the details, or deleted after a question. A new weigh-in brings the screen back to the
 * current month.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useAppEvent } from '@/app/events/useAppEvent';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import type { ScaleMonthStatistics } from '@/app/store/types/tarvel';
import { useToday } from '@/app/store/useToday';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { DatePickerType, mixin, themes } from '@/ui';
import { AlertProcessViewTool } from '@/ui/alerts/AlertProcessViewTool';
import { APVNavigationStyle } from '@/ui/alerts/APVNavigationStyle';
import type { ShownOverlay } from '@/ui/overlays/OverlayStack';
import { showWeighInCard } from '../entry/showWeighInCard';
import { NONE, weightWord } from '../figures';
import { scaleColors } from '../scaleColors';
import { ScaleHeaderBar } from '../parts/ScaleHeaderBar';
import { ScaleCard, ScalePage } from '../parts/ScalePage';
import { ScaleTitlePill } from '../parts/ScaleTitlePill';
import { useUnits } from '../useUnits';
import { ValueLabel, type ValueLabelProps } from '../ValueLabel';
import { deleteWeighIn, readMonth, storedMonth } from './months';
import { ScaleDateStrip } from './ScaleDateStrip';
import { ROW_HEIGHT, ScaleHistoryRow } from './ScaleHistoryRow';

/**
 * Works without a month too: the average, the change and the count then show NONE.
 */
function Statistics({ month, unit }: { month: ScaleMonthStatistics | undefined; unit: string }) {
  const { average, change, weighIns = NONE } = month ?? {};
  // No change, or one of 0, doesn't count as a gain. The sign is shown by the triangle alone: -1.2
  // appears as 1.2 with a green triangle down, and 1.2 with a red one up.
  const hasGained = (change ?? 0) > 0;
  const cells: ValueLabelProps[] = [
    { title: i18n.t('AVG'), value: average || NONE, unit },
    {
      title: i18n.t('Change'),
      value: typeof change === 'number' ? Math.abs(change) : NONE,
      unit,
      iconName: hasGained ? 'triangleUp' : 'triangleDown',
      iconColor: hasGained ? themes.color.red : themes.color.green,
    },
    { title: i18n.t('WEIGHINS'), value: weighIns, decimalPlace: 0 },
  ];
  return (
    <View testID="statistics" style={styles.statistics}>
      {cells.map((cell, at) => (
        <View key={at} style={[styles.cell, at > 0 && styles.divided]}>
          <ValueLabel {...cell} textSize={mixin.fontSize(26)} />
        </View>
      ))}
    </View>
  );
}

/** One month's weigh-ins, the newest first. */
export function ScaleHistoryScreen() {
  const dispatch = useDispatch<AppDispatch>();
  // Cuts the day off: "2024-05-17" becomes "2024-05", the form in which months are keyed in the
  // store.
  const thisMonth = useToday().slice(0, 7);
  const [selected, setSelected] = useState(thisMonth);
  const units = useUnits();
  const month = useSelector((state: RootState) => storedMonth(state, selected));
  // The store has the oldest first. flatMap makes a new array, so reversing it in place leaves the
  // store's own untouched.
  const weighIns = useMemo(
    () => month?.data.flatMap((day) => day.measurements).reverse() ?? [],
    [month],
  );

  // Names what a read was for. The header shows that it is reading until a try for exactly this
  // month and these units has ended, so a try for another month doesn't stop the indicator.
  const about = `${selected} ${units.weight} ${units.percent}`;
  const [triedFor, setTriedFor] = useState<string>();
  // A failed read is marked as tried as well, or the indicator would go on. Since about is a
  // dependency, a change of units makes a new callback, and the effect below reads again.
  const read = useCallback(
    () =>
      void dispatch(readMonth(selected))
        .catch(noop)
        .then(() => setTriedFor(about)),
    [dispatch, selected, about],
  );
  useEffect(read, [read]);
  // When the current month is already selected, selecting it again would change nothing and so
  // start no read. It is therefore read directly. In the other case the new selection makes the
  // effect read.
  useAppEvent('addMeasurement', () => {
    if (selected === thisMonth) read();
    else setSelected(thisMonth);
  });

  // Keeps the open question across renders, so that a second swipe doesn't put another one on top
  // of it.
  const question = useRef<ShownOverlay>(undefined);
  const askToDelete = (id: string) => {
    if (question.current?.isShown()) return;
    // Looks card up when it is called, so it can be handed to the very call that creates card.
    const hide = () => card.hide();
    // Confirming leaves the question open until the deletion has ended, and then hides it whether
    // that succeeded or failed. The month is the one that was selected when the question was
    // asked.
    const card = AlertProcessViewTool.show(
      [i18n.t('deleteWeightConfirmTitle')],
      APVNavigationStyle.BOTH,
      () => void dispatch(deleteWeighIn(selected, id)).then(hide, hide),
      hide,
      true,
    );
    question.current = card;
  };

  return (
    <ScalePage>
      <ScaleHeaderBar
        isReading={!month && triedFor !== about}
        right
        rightLabel={i18n.t('addWeighIn')}
        rightOnPress={showWeighInCard}
      />
      <ScaleCard style={styles.card}>
        <ScaleTitlePill title={i18n.t('history')} />
        <Statistics month={month} unit={weightWord(units.weight)} />
        <FlatList
          key={selected}
          data={weighIns}
          keyExtractor={({ id }) => id}
          getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
          renderItem={({ item }) => (
            <ScaleHistoryRow
              weighIn={item}
              units={units}
              onPress={() =>
                dispatch(
                  navigateAction('MeasurementsDetails', { params: { singleMeasurement: item } }),
                )
              }
              onDelete={() => askToDelete(item.id)}
            />
          )}
        />
      </ScaleCard>
      <ScaleDateStrip
        type={DatePickerType.MONTH}
        selectedDate={`${selected}-01`}
        onChange={(date) => setSelected(date.slice(0, 7))}
      />
    </ScalePage>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 0 },
  statistics: {
    flexDirection: 'row',
    paddingVertical: mixin.zoom(10),
    borderBottomWidth: 1,
    borderColor: scaleColors.line,
  },
  cell: { flex: 1 },
  divided: { borderLeftWidth: 1, borderColor: scaleColors.line },
});
