import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { mixin, SafeAreaView, themes } from '@/ui';
import { scaleColors } from '../scaleColors';

/** The grey ground of a page above the scale's tabs. */
export const ScalePage = ({ children }: PropsWithChildren) => (
  <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
    {children}
  </SafeAreaView>
);

/** A white card that takes the room that is left; a `ScaleTitlePill` fits its top. */
export const ScaleCard = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: scaleColors.page },
  card: {
    flex: 1,
    ...mixin.margin(0, mixin.zoom(10), mixin.zoom(8)),
    borderRadius: 16,
    backgroundColor: themes.color.white,
    overflow: 'hidden',
  },
});
