/*
 * Lists the app's wallpapers in two columns and hands the position of the chosen one to the page
 * that opened it. A tap only marks a picture in local state; OK passes the position to `callback`
 * from the route's params and then closes the page. The pressed `element` is drawn over the list
 * at the `top` it came with, and tapping it closes the page without a choice.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { wallpapers } from '@/app/config/pictures/faces/wallpapers';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import {
  globalStyles,
  i18n,
  mixin,
  NavigationButtons,
  SafeAreaView,
  themes,
  Toast,
  Touchable,
} from '@/ui';
import type { PressedEntry } from '../WFShow/WFShowPage';
import { ImageItem } from './ImageItem';

export interface WFWallpapersParams extends PressedEntry {
  /** Is told the wallpaper's position. */
  callback: (wallpaper: number) => void;
}

/** The app's wallpapers, left and right of the entry that led here. */
export function WFWallpapers() {
  const { element, top, callback } = useParams<'WFWallpapers'>();
  const goBack = useClose();
  const [selection, setSelection] = useState<number>();

  function confirm() {
    // Position 0 is a real choice, so the test is against undefined and not for a falsy value.
    // Returning here keeps the page open.
    if (selection === undefined) return Toast.show(i18n.t('chooseWallpaperToast'));
    callback?.(selection);
    goBack();
  }

  // Even positions stand at the left edge and odd ones at the right, which leaves room for the
  // entry between them: position 6 is labelled 7 and stands left. The layer above the list is
  // `box-none`, so touches beside its buttons still reach the pictures.
  return (
    <View style={globalStyles.container}>
      <SafeAreaView forceInset={themes.forceInset.top} style={globalStyles.container}>
        <ScrollView contentContainerStyle={styles.list}>
          {wallpapers.map((source, position) => (
            <ImageItem
              key={position}
              source={source}
              label={`${i18n.t('wallpaperLabel')} ${position + 1}`}
              actived={position === selection}
              wrapperStyle={[styles.cell, { alignItems: position % 2 ? 'flex-end' : 'flex-start' }]}
              onPress={() => setSelection(position)}
            />
          ))}
        </ScrollView>
      </SafeAreaView>
      <View pointerEvents="box-none" style={[styles.middle, { top }]}>
        <Touchable onPress={goBack}>{element}</Touchable>
        <NavigationButtons confirm onOK={confirm} />
      </View>
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', ...mixin.padding(zoom(8), zoom(16), 32) },
  cell: { width: '50%', paddingVertical: zoom(4) },
  middle: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', gap: 24 },
});
