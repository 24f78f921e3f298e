/*
 * Shows the details of a pressed weigh-in as a pager of slides, with a strip of days below. A
 * Slides object owns the entries and the current place. Swipes and picked days go to it, and it
 * publishes the new place, which both the pager and the strip then follow. It reads months through
 * readEntries, which is handed to it as a callback. Opening starts from the month that the store
 * already holds, if its units still fit. Until there are entries, a spinner takes the pager's
 * place.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { memo, useEffect, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { inSession } from '@/app/store/inSession';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { ScaleMeasurementRecord, ScaleUnits } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { getMeasurementsByTime } from '@/scale/services/client';
import { weighInsOf } from '@/scale/services/records';
import { pagesOf, unitsOf } from '@/scale/services/state/measurements';
import { useParams } from '@/screens/shared/useParams';
import { DatePickerType, mixin, screenStyles } from '@/ui';
import { Pager } from '@/ui/swiping/Pager';
import { cut, wallClock, wallDay, wallMonth, weightWord } from '../figures';
import { MetricCircles } from '../parts/MetricCircles';
import { Person } from '../parts/Person';
import { scaleColors } from '../scaleColors';
import { ScaleHeaderBar } from '../parts/ScaleHeaderBar';
import { scaleImages } from '../scaleImages';
import { ScaleCard, ScalePage } from '../parts/ScalePage';
import { ScaleProgressCircle } from '../parts/ScaleProgressCircle';
import { ScaleTitlePill } from '../parts/ScaleTitlePill';
import { swiperArrows } from '../parts/SwiperArrow';
import { useSize } from '../parts/useSize';
import { useUnits } from '../useUnits';
import { ValueLabel } from '../ValueLabel';
import { storedMonth } from './months';
import { ScaleDateStrip } from './ScaleDateStrip';
import { Slides, type Entry } from './Slides';

const { zoom } = mixin;
const STROKE = zoom(12);
const RADIUS = 0.15 * screenStyles.height;
/**
 * The diameter is a quarter of the screen's width, so three circles fit side by side with room to
 * spare.
 */
const SMALL_RADIUS = screenStyles.width / 8;
/**
 * The height of two rows of circles: two diameters, with zoom(2) above and below each.
 */
const CIRCLES = 4 * (SMALL_RADIUS + zoom(2));

/** On a low screen the ring leaves the six circles their room. */
const roomFor = (height: number) => (height - CIRCLES - zoom(20)) / 2 - STROKE;

/**
 * Gives the entries of one month, or undefined when nothing could be read. Slides then keeps what
 * it has. With blocks set, the read covers the screen meanwhile.
 */
const readEntries = (month: string, blocks: boolean) =>
  inSession(async (_, getState) => {
    // Units and account are taken when the read starts, not when the screen was opened.
    const { weight, percent } = unitsOf(getState());
    const id = getState().account.account_id;
    const read = weighInsOf(
      await getMeasurementsByTime(id, 'of-month', month, weight, percent, blocks),
    );
    return read && pagesOf(read.data);
  });

interface SlideProps {
  entry: Entry;
  units: ScaleUnits;
  height: number;
}

/**
 * With memo, a turn of the pager doesn't render a slide again while its entry, units and height
 * are the same.
 */
const Slide = memo(function Slide({ entry, units, height }: SlideProps) {
  // The ring takes its full size unless the height is too low. With CIRCLES at 220, zoom(20) at 20
  // and STROKE at 12, a height of 500 leaves (500 - 220 - 20) / 2 - 12 = 118. An infinite height,
  // passed before the layout is known, gives RADIUS.
  const radius = Math.min(RADIUS, roomFor(height));
  // The date shrinks with the ring, but not below 10: a radius of 96 gives 12, while 60 would give
  // 7.5 and so stays at 10.
  const small = [styles.date, { fontSize: Math.max(10, radius / 8) }];
  return (
    <View testID="slide" style={styles.slide}>
      <ScaleProgressCircle
        progressCircle
        rate={100}
        imageUri={scaleImages.circleBackground}
        radius={radius}
        strokeWidth={STROKE}
        style={styles.summary}
        insideComponents={
          <>
            <Person avatarSize={radius / 2.8} nameSize={radius / 5} />
            <ValueLabel
              value={cut(entry.weight)}
              unit={weightWord(units.weight)}
              textSize={radius / 3}
            />
            <Text style={small}>{dayjs(wallDay(entry)).format('DD MMM YYYY')}</Text>
            <Text style={small}>{wallClock(entry) || ' '}</Text>
          </>
        }
      />
      <MetricCircles
        valueOf={(metric) => entry[metric]}
        units={units}
        radius={SMALL_RADIUS}
        textSize={zoom(20)}
        iconSize={zoom(28)}
      />
    </View>
  );
});

function Details({ opened, units }: { opened: ScaleMeasurementRecord; units: ScaleUnits }) {
  const dispatch = useDispatch<AppDispatch>();
  // The initializer runs once per mount, so one Slides lasts as long as this component. It keeps
  // the weigh-in it was built with. The screen therefore keys Details by the weigh-in's id, and
  // another id starts afresh.
  const [slides] = useState(() => new Slides(opened, (...what) => dispatch(readEntries(...what))));
  const { entries, index, date } = useSyncExternalStore(slides.shown.watch, slides.shown.get);
  const { height, onLayout } = useSize();
  // The height is 0 until the first layout, which must not count as low.
  const isLow = height > 0 && roomFor(height) < RADIUS;
  const month = wallMonth(opened);
  useEffect(() => {
    // Reads the store once, without subscribing to it. The details are used only if storedMonth
    // accepts the month's units and it has weigh-ins. Otherwise open gets undefined and begins
    // with the opened weigh-in alone.
    const stored = dispatch((_, getState) =>
      storedMonth(getState(), month)?.weighIns
        ? getState().iot.tarvel.measurementDetails[month]
        : undefined,
    );
    void slides.open(stored);
  }, [dispatch, month, slides]);

  return (
    <>
      <ScaleCard style={styles.card}>
        <ScaleTitlePill title={i18n.t('history')} />
        <View style={styles.room} onLayout={onLayout}>
          {entries.length === 0 ? (
            <ActivityIndicator size="large" color={scaleColors.mint} />
          ) : (
            <Pager
              count={entries.length}
              index={index}
              dots={false}
              arrows={isLow ? arrowsAtRing : arrows}
              onChange={(to) => void slides.turnTo(to)}
              renderPage={(at) =>
                entries[at] && (
                  <Slide entry={entries[at]} units={units} height={height || Infinity} />
                )
              }
            />
          )}
        </View>
      </ScaleCard>
      <ScaleDateStrip
        type={DatePickerType.DAY}
        selectedDate={date}
        onChange={(to) => void slides.pick(to)}
      />
    </>
  );
}

/** The weigh-ins one by one, with a slide for each day without any. */
export function MeasurementsDetailsScreen() {
  const navigation = useNavigation();
  const { singleMeasurement } = useParams<'MeasurementsDetails'>();
  const units = useUnits();
  return (
    <ScalePage>
      <ScaleHeaderBar goBack backOnPress={navigation.goBack} />
      {singleMeasurement && (
        <Details key={singleMeasurement.id} opened={singleMeasurement} units={units} />
      )}
    </ScalePage>
  );
}

/**
 * Made once for the module, so renders reuse the same arrows.
 */
const arrows = swiperArrows(scaleColors.mint);
/** In the middle of a low screen they would lie on the circles. */
const arrowsAtRing = swiperArrows(scaleColors.mint, CIRCLES);

/**
 * The date clears its line height because Slide replaces the size of 13 with one that depends on
 * the radius.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 0 },
  room: { flex: 1, justifyContent: 'center' },
  slide: { flex: 1, justifyContent: 'space-evenly' },
  summary: { alignSelf: 'center' },
  date: { ...mixin.regularFont(13, scaleColors.caption), lineHeight: undefined },
});
