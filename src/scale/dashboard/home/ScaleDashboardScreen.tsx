/*
 * The scale's home screen: the newest weight in a gauge, its trends below, and circles for the
 * other metrics. useDashboard supplies the data and the load function, which usePull runs for a
 * pull on the page. The drag handler is shared by the page, the gauge and the circles, and the
 * whole content moves with the finger. A press on the gauge or on a circle opens the chart of that
 * metric.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import { Animated, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { ScaleMetric } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { mixin, SafeAreaView, screenStyles, themes, Touchable } from '@/ui';
import { RefreshingActivityIndicator } from '@/ui/overlays/RefreshingActivityIndicator';
import { weightWord } from '../figures';
import { MetricCircles } from '../parts/MetricCircles';
import { scaleImages } from '../scaleImages';
import { useFinger } from '../parts/useFinger';
import { useSize } from '../parts/useSize';
import { useUnits } from '../useUnits';
import { BatteryCorner } from './BatteryCorner';
import { TrendRow } from './TrendRow';
import { useDashboard } from './useDashboard';
import { usePull } from './usePull';
import { WeightGauge } from './WeightGauge';

const { zoom } = mixin;

/** Three fit the width, unless two then don't fit the height. */
function circleRadius({ width, height } = screenStyles): number {
  // Three diameters side by side, with zoom(8) left free on both sides of each circle.
  const byWidth = width / 6 - zoom(8);
  const room = 0.36 * height;
  // Two rows by that radius need 4 * byWidth + zoom(20). If less than 10 would remain, the radius
  // comes from the height. With zoom leaving numbers as they are, 360 by 640 gives 52 by width,
  // but 230.4 - 228 is only 2.4, so it becomes 57.6 - 8 = 49.6. At a height of 800, 60 remain and
  // 52 stands.
  return room - (4 * byWidth + zoom(20)) < 10 ? room / 4 - zoom(8) : byWidth;
}

/** The newest weigh-in with all that it tells. */
export function ScaleDashboardScreen() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { dashboard, load } = useDashboard();
  const asked = useUnits();
  // The dashboard's own units win, so that its figures are labelled with the units they came with.
  // The user's current ones serve only until it has some.
  const { units = asked, weighIn, trend } = dashboard ?? {};
  // The gauge needs a size in pixels, so it is drawn only after the upper part has been laid out.
  // It then takes the shorter side.
  const upper = useSize();
  const { shift, isRefreshing, onDrag } = usePull(load);
  // Moves and the end of a gesture go to one handler. The flag tells it that the finger has been
  // lifted.
  const pull = useFinger(
    { onMove: (gesture) => onDrag(gesture, false), onEnd: (gesture) => onDrag(gesture, true) },
    { captures: false },
  );

  const openChart = (selectedItem: ScaleMetric) => {
    // Without a weigh-in, dayjs gets undefined and gives the current time, so the chart is opened
    // on today.
    const lastMeasurementDate = dayjs(weighIn?.datetime).format(DATE_FORMAT_DAY);
    dispatch(navigateAction('ScaleChart', { params: { selectedItem, lastMeasurementDate } }));
  };

  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      <Animated.View {...pull} style={[styles.content, { transform: [{ translateY: shift }] }]}>
        <View style={styles.upper} onLayout={upper.onLayout}>
          {upper.height > 0 && (
            <View style={styles.gauge}>
              <WeightGauge
                {...{ dashboard, units, onDrag }}
                size={Math.min(upper.height, upper.width)}
                onPress={() => openChart('weight')}
              />
            </View>
          )}
        </View>
        <TrendRow trend={trend} unit={weightWord(units.weight)} />
        <View style={styles.lower}>
          <Image
            source={scaleImages.homeGreyBackground}
            contentFit="cover"
            contentPosition="top"
            style={StyleSheet.absoluteFill}
          />
          <MetricCircles
            valueOf={(metric) => weighIn?.[metric] || undefined}
            units={units}
            radius={circleRadius()}
            textSize={mixin.fontSize(24)}
            iconSize={zoom(35)}
            onPress={openChart}
            onDrag={onDrag}
          />
        </View>
        <Touchable
          accessibilityLabel={i18n.t('iotDevices')}
          hitSlop={2}
          style={styles.menu}
          onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        >
          <Image source={scaleImages.drawerMenu} style={styles.menuPicture} />
        </Touchable>
        <RefreshingActivityIndicator loading={isRefreshing} Top={7} Left={50} />
        <BatteryCorner />
      </Animated.View>
    </SafeAreaView>
  );
}

/**
 * The const assertion keeps the literal types that the style's properties require. As plain
 * strings they would be rejected.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The lower part has a fixed share of the screen, 0.45 of its height, and the upper one takes what
 * is left. circleRadius counts on 0.36, which leaves the rest for padding and gaps.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, userSelect: 'none' } as object,
  upper: { flex: 1, marginTop: zoom(6) },
  gauge: { ...StyleSheet.absoluteFill, ...middle },
  lower: {
    height: 0.45 * screenStyles.height,
    justifyContent: 'space-evenly',
    paddingTop: zoom(8),
  },
  menu: { ...middle, position: 'absolute', top: 0, left: 8, width: 40, height: 40 },
  menuPicture: { width: zoom(25), height: zoom(25) },
});
