/*
 * Lists the months and loads the workouts of each when they are first wanted: those of the newest
 * at once, the others when their header is pressed. The workouts live in the store under the
 * month's key, while this component keeps which months are opened, have failed or are under way.
 * The heights of the rows follow from both, so the list gets its offsets by adding up.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { useToday } from '@/app/store/useToday';
import { generateMonthData, type MonthItem } from '@/app/utils/dates/carousels';
import { loadSportsList } from '@/sync/workouts/loadSportsList';
import { GradientView, i18n } from '@/ui';
import { useNetworkBack } from '../../useNetworkBack';
import { heightOfMonth, HistoryItem, ROW } from './HistoryItem';
import { ListRefresh } from './ListRefresh';

type ByMonth<Value> = Partial<Record<string, Value>>;

/**
 * March 2024 gives "2024-03", as month() counts from 0. The store files its lists under the same
 * keys, so the form can't change here alone.
 */
const keyOf = ({ year, value }: MonthItem) =>
  `${year}-${String(value.month() + 1).padStart(2, '0')}`;

/** Every month since the first, the newest on top and open. Rows come and go with the scrolling, so the list keeps their state. */
export function HistoryMenu() {
  const store = useStore<RootState>();
  const today = useToday();
  const lists = useSelector(({ cache }: RootState) => cache.sportsList);
  // Kept until the day changes, because the effect below and the test for the newest row both
  // compare month objects by identity.
  const months = useMemo(() => generateMonthData(today).reverse(), [today]);
  const [opened, setOpened] = useState<ByMonth<boolean>>({});
  const [failed, setFailed] = useState<ByMonth<boolean>>({});
  const [isRefreshing, setIsRefreshing] = useState(false);
  // The keys of the requests under way. A ref, as a second call has to see the change at once and
  // nothing drawn depends on it.
  const running = useRef(new Set<string>());
  const [newest] = months;
  const isWaiting = newest && !lists[keyOf(newest)] && !failed[keyOf(newest)];

  const loadOnce = useCallback(
    (month: MonthItem) => {
      const key = keyOf(month);
      // Asks the store itself and not the rendered lists, so the answer is also right after the
      // request, when the same function is called again.
      const isHeld = () => key in store.getState().cache.sportsList;
      if (isHeld() || running.current.has(key)) return;
      running.current.add(key);
      // What counts as success is that the month's key has turned up in the store. If it hasn't,
      // the month is marked as failed, and with its key out of the set it can be tried again.
      void (store.dispatch as AppDispatch)(loadSportsList(month)).then(() => {
        running.current.delete(key);
        if (!isHeld()) setFailed((all) => ({ ...all, [key]: true }));
      });
    },
    [store],
  );
  const toggle = useCallback(
    (month: MonthItem) => {
      const key = keyOf(month);
      // Clearing the mark makes the note say that it is loading while a new try runs. Closing a
      // month calls loadOnce too, which does nothing for a list that is held or under way.
      setOpened((all) => ({ ...all, [key]: !all[key] }));
      setFailed((all) => ({ ...all, [key]: false }));
      loadOnce(month);
    },
    [loadOnce],
  );
  useEffect(() => {
    if (newest) loadOnce(newest);
  }, [loadOnce, newest]);
  // Only months marked as failed are tried again. The mark may stay after a success, since a row
  // looks at its workouts first.
  useNetworkBack(() => months.filter((month) => failed[keyOf(month)]).forEach(loadOnce));

  // A list that is told where its months lie measures none of them.
  const places = useMemo(() => {
    const all = [];
    // Each month starts where the one before it ends. With 3 workouts in the newest, which has no
    // header, and the rest closed, the next ones start at 3, 4 and 5 times ROW. Index 0 has to be
    // the row that is drawn as spread.
    let offset = 0;
    for (const [index, month] of months.entries()) {
      const key = keyOf(month);
      const length = heightOfMonth(index === 0, Boolean(opened[key]), lists[key]);
      all.push({ index, length, offset });
      offset += length;
    }
    return all;
  }, [lists, months, opened]);

  function refresh() {
    if (!newest) return;
    // Goes past loadOnce, which would skip a month that is already held. The callback given to
    // loadSportsList ends the turning of the refresh sign.
    setIsRefreshing(true);
    void (store.dispatch as AppDispatch)(loadSportsList(newest, () => setIsRefreshing(false)));
  }

  return (
    <View style={styles.menu}>
      <FlatList
        aria-label={i18n.t('workouts')}
        data={months}
        keyExtractor={keyOf}
        getItemLayout={(_, index) => places[index] ?? { index, length: 0, offset: 0 }}
        initialNumToRender={10}
        // The newest workouts push the months down: those out of sight are drawn after them.
        windowSize={isWaiting ? 1 : 2}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.months}
        refreshControl={<ListRefresh refreshing={isRefreshing} onRefresh={refresh} />}
        renderItem={({ item }) => {
          const key = keyOf(item);
          return (
            <HistoryItem
              period={item}
              spread={item === newest}
              isOpen={Boolean(opened[key])}
              workouts={lists[key]}
              hasFailed={Boolean(failed[key])}
              onToggle={toggle}
            />
          );
        }}
      />
      <GradientView pointerEvents="none" colors={['#FFFFFF40', '#FFFFFF']} style={styles.fade} />
    </View>
  );
}

/**
 * The padding below the months is as high as the fade over the bottom edge, so the last row can be
 * scrolled clear of it.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, marginHorizontal: '5%' },
  months: { paddingBottom: ROW },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: ROW },
});
