/*
 * Draws one vertical slider per band beside a decibel scale, and turns drags and accessibility
 * actions into levels for the control. A level is a share of the knob's travel, from 0 at the
 * bottom to 1 at the top. The sliders wait for the measured height of the page's free room, since
 * the travel follows from it. Each new level goes to the control and returns through the levels
 * prop, which moves the knob.
 */
import { Image } from 'expo-image';
import { memo, useRef, useState } from 'react';
import {
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
} from 'react-native';
import { useSelector } from 'react-redux';
import { equalizerPictures } from '@/app/config/pictures';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { themes, Toast } from '@/ui';
import type { EqualizerControl } from './EqualizerControl';
import { bandX, colors } from './look';

/**
 * The knob's side. A slider is twice as wide, so placing its left edge this far before x centres
 * it on the band.
 */
const KNOB = 32;
/**
 * Height of the frequency line under a track, which the knob's travel and the scale must both
 * leave out.
 */
const LABEL = 18;
/**
 * The whole span, from -15 to 15 dB. Level 0.5 reads as 0 dB, and 0.7 gives 0.2 * 30 = 6 dB.
 */
const DECIBELS = 30;
/**
 * Stands in while the store's list of frequencies is empty.
 */
const usualFrequencies = ['60', '230', '910', '3600', '14000'];
const actions = [{ name: 'increment' }, { name: 'decrement' }];

/**
 * Turns '3600' into '3.6K' and '14000' into '14K', while '910' stays as it is.
 */
const frequencyText = (hertz: string) =>
  Number(hertz) > 1000 ? `${Number(hertz) / 1000}K` : hertz;

interface SliderProps {
  control: EqualizerControl;
  band: number;
  frequency: string;
  level: number;
  isOn: boolean;
  x: number;
  /** How far the knob can move. */
  travel: number;
}

const Slider = memo(function Slider({
  control,
  band,
  frequency,
  level,
  isOn,
  x,
  travel,
}: SliderProps) {
  // Level and finger height at the start of a drag. A ref suffices, as nothing drawn depends on
  // it.
  const hold = useRef<{ level: number; y: number }>(undefined);
  // When the control refuses the change, the hold is dropped, so the remaining moves of that drag
  // do nothing and the toast appears once, not at every move.
  const set = (to: number) => {
    if (control.drag(band, to)) return;
    hold.current = undefined;
    Toast.show(i18n.t('editInCustomSetting'), Toast.SHORT);
  };
  const grab = ({ nativeEvent }: GestureResponderEvent) => {
    hold.current = { level: control.grab(band), y: nativeEvent.pageY };
  };
  // Counts from the start of the drag rather than from the last move, so rounding can't add up.
  // With a travel of 200, a finger 50 higher makes pageY 50 less and lifts 0.5 to 0.75.
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    if (hold.current) set(hold.current.level - (nativeEvent.pageY - hold.current.y) / travel);
  };

  // Measured downwards: level 1 gives 0, and level 0.6 with a travel of 200 gives 80. The coloured
  // fill begins half a knob lower, behind the knob's centre. An accessibility action moves the
  // level by 1/30, which is 1 dB.
  const top = travel * (1 - level);
  return (
    <View style={[styles.slider, { left: x - KNOB }]}>
      <View style={styles.track}>
        <Image source={equalizerPictures.bar} contentFit="cover" style={styles.bar} />
        <View
          style={[
            styles.fill,
            { top: top + KNOB / 2, backgroundColor: isOn ? colors.on : colors.off },
          ]}
        />
        <View
          accessible
          role="slider"
          aria-label={`${frequency} Hz`}
          aria-valuetext={`${Math.round((level - 0.5) * DECIBELS)} dB`}
          aria-disabled={!isOn}
          accessibilityActions={actions}
          onAccessibilityAction={({ nativeEvent: { actionName } }) =>
            set(control.grab(band) + (actionName === 'increment' ? 1 : -1) / DECIBELS)
          }
          onStartShouldSetResponder={() => true}
          onResponderGrant={grab}
          onResponderMove={move}
          style={[styles.knob, { transform: [{ translateY: top }] }]}
        >
          <View pointerEvents="none">
            <Image source={equalizerPictures.slider} style={styles.knobPicture} />
          </View>
        </View>
      </View>
      <Text style={styles.unit}>
        <Text style={styles.figure}>{frequency}</Text>Hz
      </Text>
    </View>
  );
});

/**
 * Each mark is as tall as a knob and the column ends above the frequency line, so the marks line
 * up with the knob's centre at levels 1, 0.5 and 0.
 */
const Scale = memo(function Scale() {
  return (
    <View style={styles.scale}>
      {['15', '0', '-15'].map((figure) => (
        <Text key={figure} style={[styles.unit, styles.mark]}>
          {figure}dB
        </Text>
      ))}
    </View>
  );
});

interface SlidersProps {
  control: EqualizerControl;
  levels: readonly number[];
  isOn: boolean;
}

/** One for each band, in the room that the page has left. */
export function Sliders({ control, levels, isOn }: SlidersProps) {
  const { width } = useWindowDimensions();
  // Stays 0 until the first layout, and no slider is drawn then, because the travel would be 0 -
  // 18 - 32 = -50.
  const [height, setHeight] = useState(0);
  const told = useSelector(({ local }: RootState) => local.equalizer.baseFreqValues);
  const frequencies = told.length > 0 ? told : usualFrequencies;
  return (
    <View
      style={styles.sliders}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Scale />
      {height > 0 &&
        levels.map((level, band) => (
          <Slider
            key={band}
            control={control}
            band={band}
            frequency={frequencyText(frequencies[band] ?? '')}
            level={level}
            isOn={isOn}
            x={bandX(band, width)}
            travel={height - LABEL - KNOB}
          />
        ))}
    </View>
  );
}

/**
 * The least height of 18 + 64 = 82 leaves a travel of 32. On the web, touchAction 'none' keeps the
 * browser from scrolling while a knob is dragged; the cast lets such web styles through the types.
 */
const styles = StyleSheet.create({
  sliders: { flex: 1, minHeight: LABEL + 2 * KNOB, userSelect: 'none' },
  scale: {
    position: 'absolute',
    top: 0,
    bottom: LABEL,
    width: 38,
    justifyContent: 'space-between',
  },
  mark: { lineHeight: KNOB, textAlign: 'right' },
  slider: { position: 'absolute', top: 0, bottom: 0, width: 2 * KNOB, alignItems: 'center' },
  track: { flex: 1, width: KNOB },
  bar: { position: 'absolute', top: 6, bottom: 6, left: 8, width: 16 },
  fill: { position: 'absolute', bottom: 6, left: 13, width: 6, borderRadius: 3 },
  knob: { width: KNOB, height: KNOB, touchAction: 'none', cursor: 'pointer' } as object,
  knobPicture: { width: KNOB, height: KNOB },
  unit: { ...themes.face.Regular, color: colors.off, fontSize: 11, lineHeight: LABEL },
  figure: { ...themes.face.Bold, fontSize: 13 },
});
