import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { generateMonthData, type MonthItem } from '@/app/utils/dates/carousels';
import { loadSportsList } from '@/sync/workouts/loadSportsList';
import { GradientView, i18n } from '@/ui';
import { HistoryItem, ROW } from './HistoryItem';
import { ListRefresh } from './ListRefresh';

type ByMonth<Value> = Partial<Record<string, Value>>;

const keyOf = ({ year, value }: MonthItem) =>
  `${year}-${String(value.month() + 1).padStart(2, '0')}`;

/** Every month since the first, the newest on top and open. Rows come and go with the scrolling, so the list keeps their state. */
export function HistoryMenu() {
  const dispatch = useDispatch<AppDispatch>();
  const today = useSelector(({ cache }: RootState) => cache.cacheDate);
  const lists = useSelector(({ cache }: RootState) => cache.sportsList);
  const months = useMemo(() => generateMonthData(today).reverse(), [today]);
  const [opened, setOpened] = useState<ByMonth<boolean>>({});
  const [loads, setLoads] = useState<ByMonth<'runs' | 'ended'>>({});
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [newest] = months;

  function load(month: MonthItem, done?: () => void) {
    const ended = () => {
      setLoads((all) => ({ ...all, [keyOf(month)]: 'ended' }));
      done?.();
    };
    void dispatch(loadSportsList(month, ended));
  }
  function toggle(month: MonthItem) {
    const key = keyOf(month);
    setOpened({ ...opened, [key]: !opened[key] });
    if (lists[key] || loads[key] === 'runs') return;
    setLoads((all) => ({ ...all, [key]: 'runs' }));
    load(month);
  }
  function refresh() {
    if (!newest) return;
    setIsRefreshing(true);
    load(newest, () => setIsRefreshing(false));
  }

  const newestKey = newest && keyOf(newest);
  const loadNewest = useEffectEvent(() => newest && !lists[keyOf(newest)] && load(newest));
  useEffect(() => void loadNewest(), [newestKey]);

  return (
    <View style={styles.menu}>
      <FlatList
        aria-label={i18n.t('workouts')}
        data={months}
        keyExtractor={keyOf}
        initialNumToRender={12}
        windowSize={3}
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
              hasFailed={loads[key] === 'ended'}
              onToggle={() => toggle(item)}
            />
          );
        }}
      />
      <GradientView pointerEvents="none" colors={['#FFFFFF40', '#FFFFFF']} style={styles.fade} />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flex: 1, marginHorizontal: '5%' },
  months: { paddingBottom: ROW },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: ROW },
});
