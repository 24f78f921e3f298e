/*
 * Lays out the preset faces for the watch's type, and a press sends the chosen face's id to the
 * watch. Most of the sizes are shares of the screen's width, grouped into four shapes. A Pemra4 is
 * first asked for its time format, because its choice of faces depends on it, and its faces come
 * in rows of lying and upright pictures. For other watches the faces appear at once, two to a
 * line.
 */
import { Image } from 'expo-image';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { presetsOf, type PresetFace } from '@/app/config/watchfaces';
import { within } from '@/app/net/within';
import type { RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { isPemra4, isTamsa, isTamsaPlus } from '@/device/products';
import { followTimeFormat } from '@/device/protocols/timeFormat/actions';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import { globalStyles, i18n, SafeAreaView, screenStyles, themes, Touchable } from '@/ui';
import { WatchFacePageHeader } from '../WatchFacePageHeader';
import { isUpright, pemraRows } from './presets';

const W = screenStyles.width;
/** A watch that is slow to tell how it writes the hours gets the usual faces. */
const LONGEST_MS = 1000;

/**
 * On a width of 400, a square cell is 200 by 200 around a picture of 160 by 160, and a tall one is
 * 200 by 240 around 140 by 240. Cells of 50% are what makes two columns in the wrapping grid.
 */
const shapes = {
  square: { cell: { width: '50%', height: 0.5 * W }, picture: { width: 0.4 * W, height: 0.4 * W } },
  tall: {
    cell: { width: '50%', height: 0.6 * W, marginBottom: 20 },
    picture: { width: 0.35 * W, height: 0.6 * W },
  },
  lying: { cell: { height: 0.33 * W }, picture: { width: 0.7 * W, height: 0.3 * W } },
  upright: { cell: { height: 0.73 * W }, picture: { width: 0.3 * W, height: 0.7 * W } },
} as const;

/** The faces that the watch ships with; a press has it show one. */
export function WFSelect() {
  const { deviceType = '' } = useParams<'WFSelect'>();
  const is12hours = useSelector(({ cache }: RootState) => cache.settings.timeAndDate.is12hours);
  // When the watch's answer changes `is12hours` in the store, the list is worked out anew, even if
  // that happens after the page has stopped waiting.
  const faces = useMemo(() => presetsOf(deviceType, is12hours), [deviceType, is12hours]);
  // Only a Pemra's faces write the hours.
  const [isKnown, setIsKnown] = useState(!isPemra4(deviceType));
  useEffect(() => {
    // The wait ends with the answer or after the limit, whichever is first, and the faces are then
    // drawn by the `is12hours` that the store holds. Once `isKnown` is true the effect does
    // nothing.
    if (!isKnown) void within(LONGEST_MS, followTimeFormat(), false).then(() => setIsKnown(true));
  }, [isKnown]);

  // The label counts by the place in the whole list, not in the row: the face at index 4 is number
  // 5 wherever it stands. `indexOf` compares by identity, so the rows must hold the same objects
  // as `faces`.
  const cell = (face: PresetFace, shape: keyof typeof shapes) => (
    <Touchable
      key={face.id}
      accessibilityLabel={`${i18n.t('watchFaceLabel')} ${faces.indexOf(face) + 1}`}
      style={[styles.cell, shapes[shape].cell]}
      onPress={() => void ble.setWatchfaceConfig(face.id)}
    >
      <Image source={face.source} contentFit="cover" style={shapes[shape].picture} />
    </Touchable>
  );
  // One shape for the whole grid. A Pemra4 doesn't use it, as there each face picks its own.
  const shape = isTamsa(deviceType) || isTamsaPlus(deviceType) ? 'tall' : 'square';
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={globalStyles.container}>
      <WatchFacePageHeader select onPress={useClose()} />
      <ScrollView contentContainerStyle={styles.grid}>
        {isPemra4(deviceType)
          ? pemraRows(isKnown ? faces : []).map((row, at) => (
              <View key={at} style={styles.row}>
                {row.map((face) => cell(face, isUpright(face) ? 'upright' : 'lying'))}
              </View>
            ))
          : faces.map((face) => cell(face, shape))}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * On a width of 400, the row's padding of 60 on either side leaves 280. That is exactly one lying
 * picture, or two upright ones of 120 with 40 between them.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 32 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: 0.15 * W,
  },
  cell: { alignItems: 'center', justifyContent: 'center' },
});
