/*
 * Shows the workout that the store holds in sportDetails, so whoever opens the page fills that
 * record first. The title and the figures are drawn from it at once, while an effect asks for the
 * samples by sportId. The map and the charts join when the store has them.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { loadSportsDetails } from '@/sync/workouts/loadSportsDetails';
import { SafeAreaView, themes } from '@/ui';
import { useNetworkBack } from '../../useNetworkBack';
import { MapArea } from './MapArea';
import { SportBar } from './SportBar';
import { SportChart } from './SportChart';
import { INK, Statistics } from './Statistics';

/** One workout: its track, its figures and its charts. */
export function HistorySport() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const {
    sportId,
    bar,
    final,
    charts = [],
    gps,
  } = useSelector(({ cache }: RootState) => cache.sportDetails);
  useEffect(() => {
    if (sportId) void dispatch(loadSportsDetails(sportId));
  }, [dispatch, sportId]);
  // Asks again only for a workout whose gps is still missing. An empty array counts as present, so
  // a workout known to have no track isn't asked for again.
  useNetworkBack(() => sportId && !gps && dispatch(loadSportsDetails(sportId)));

  const color = bar.color[1] ?? INK;
  // Undefined for a missing and for an empty track alike, which leaves out the map. The share
  // screen gets the same value.
  const mapSource = gps?.length ? { data: gps, color } : undefined;
  // A chart can still be a bare metric name, as detailsOf writes it, and is then skipped, as is
  // one whose values are all 0.
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      <SportBar
        bar={bar}
        onTitlePress={() => navigation.isFocused() && navigation.goBack()}
        onShare={(shareType) =>
          dispatch(navigateAction('SportShare', { params: { mapSource, shareType } }))
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        {mapSource && <MapArea {...mapSource} />}
        <Statistics dataSource={final} />
        {charts.map(
          (chart) =>
            typeof chart !== 'string' &&
            chart.data.some(({ value }) => value !== 0) && (
              <SportChart key={chart.name} {...chart} color={color} />
            ),
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
  content: { paddingBottom: 20 },
});
