/*
 * Explains the temperature bands in two ways: as a legend in a row, and as a card with the limits
 * of each band that a button opens. Both go through the shared list of bands and draw each name
 * with the same dot and label, so order and colours agree. The card isn't rendered inside the
 * button but put on the overlay stack by an effect that follows the button's open state.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaleViewPictures } from '@/app/config/pictures';
import { AlertCardView, i18n, mixin, themes, Touchable } from '@/ui';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { bandColors, bands, type Band } from '../temperatureScale';

/**
 * Each text gives both units, so the card doesn't depend on the chosen one. The Record type makes
 * a band without a text fail to compile.
 */
const ranges: Record<Band, string> = {
  Low: '< 35.8°C / < 96.4°F',
  normal: '35.8°C - 37.2°C / 96.4°F - 99.1°F',
  high: '> 37.2°C / > 99.1°F',
};

/**
 * The dot has the band's colour in any case; color concerns the text alone, which the legend
 * leaves at the font's default.
 */
const BandName = ({ band, color }: { band: Band; color?: string }) => (
  <View style={styles.name}>
    <View style={[styles.dot, { backgroundColor: bandColors[band] }]} />
    <Text style={[mixin.mediumFont(12, color), styles.line]}>{i18n.t(band)}</Text>
  </View>
);

export const BandsLegend = () => (
  <View style={styles.legend}>
    {bands.map((band) => (
      <View key={band} style={styles.legendItem}>
        <BandName band={band} />
      </View>
    ))}
  </View>
);

const BandsCard = ({ onOK }: { onOK: () => void }) => (
  <AlertCardView width="auto" icon="bodyTemperature" iconColor={themes.chartColor.red} onOK={onOK}>
    <View style={styles.rows}>
      {bands.map((band) => (
        <View key={band} style={styles.row}>
          <BandName band={band} color={bandColors[band]} />
          <Text style={[mixin.regularFont(12), styles.line]}>{ranges[band]}</Text>
        </View>
      ))}
    </View>
  </AlertCardView>
);

/** Opens the card that says which temperatures are low, normal and high. */
export function BandsButton({ style }: { style: StyleProp<ViewStyle> }) {
  const [isOpen, setIsOpen] = useState(false);
  // The hide function is returned as the effect's cleanup. OK sets isOpen to false, which runs the
  // cleanup and takes the card away; unmounting the button while the card is open does the same,
  // so the card can't outlive it.
  useEffect(() => {
    if (isOpen) return OverlayStack.show(<BandsCard onOK={() => setIsOpen(false)} />).hide;
  }, [isOpen]);
  return (
    <Touchable
      accessibilityLabel={i18n.t('temperatureBands')}
      hitSlop={7}
      style={style}
      onPress={() => setIsOpen(true)}
    >
      <Image source={scaleViewPictures.info} style={styles.info} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  line: { lineHeight: mixin.zoom(16) },
  legend: { flexDirection: 'row', justifyContent: 'center' },
  legendItem: { width: 100, alignItems: 'center' },
  rows: { height: 120, justifyContent: 'space-evenly', paddingHorizontal: mixin.zoom(16) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: mixin.zoom(14) },
  info: { width: 30, height: 30 },
});
