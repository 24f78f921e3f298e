import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DASHEL2 } from '@/app/config/productIds';
import { cacheTabAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { SafeAreaView } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { AvatarDeviceStatus } from '../AvatarDeviceStatus';
import { HomeCarousel } from '../carousel/PeriodCarousel';
import { HomeChartContainer } from '../pullDown/HomeChartContainer';
import { HomeHeader } from '../HomeHeader';
import { SportHistoryPage } from '../workouts/SportHistoryPage';
import { PageDrag } from './PageDrag';
import { TemperatureAlert } from './TemperatureAlert';

/** What stays of the goal page when it is drawn away, to draw it back by. */
const HANDLE = mixin.zoom(75);

/** The home screen of a watch. */
export function TodayGoal() {
  const dispatch = useDispatch<AppDispatch>();
  useFocusEffect(useCallback(() => void dispatch(cacheTabAction('Home')), [dispatch]));

  // Of this watch alone the workouts lie behind the page.
  const hasHistory = useSelector(({ local }: RootState) => local.device.type === DASHEL2);
  // They are read when they first come into sight: by then the watch has handed over its latest.
  const [wasDragged, setWasDragged] = useState(false);
  const [drag] = useState(() => new PageDrag(() => setWasDragged(true)));
  const [height, setHeight] = useState(1);
  useEffect(() => {
    if (!hasHistory) drag.close();
  }, [drag, hasHistory]);
  const opacity = drag.offset.interpolate({
    inputRange: [0, height],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      <HomeHeader />
      <View
        style={styles.content}
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.height === 0) return;
          const away = Math.max(layout.height - HANDLE, 1);
          drag.measure(away);
          setHeight(away);
        }}
      >
        {hasHistory && wasDragged && <SportHistoryPage panHandlers={drag.handlers} />}
        <Animated.View
          style={[styles.goals, { opacity, transform: [{ translateY: drag.offset }] }]}
        >
          <AvatarDeviceStatus {...(hasHistory && drag.handlers)} />
          <HomeCarousel />
          <HomeChartContainer />
        </Animated.View>
      </View>
      <TemperatureAlert />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
  content: { flex: 1, overflow: 'hidden' },
  goals: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: themes.color.pageBackgroundColor,
  },
});
