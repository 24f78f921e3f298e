/*
 * Lays a half-transparent strip over a picture, pinned to one edge. The same edge value picks the
 * safe-area inset, the side held at 0 and the row's style: 56 units high with fixed gaps at the
 * top, 104 with children spread out at the bottom.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { mixin, SafeAreaView, themes } from '@/ui';

/** Buttons over a picture, along its top or its bottom. */
export const CameraBar = ({ edge, children }: PropsWithChildren<{ edge: 'top' | 'bottom' }>) => (
  <SafeAreaView forceInset={themes.forceInset[edge]} style={[styles.bar, { [edge]: 0 }]}>
    <View style={[styles.row, styles[edge]]}>{children}</View>
  </SafeAreaView>
);

const { zoom } = mixin;

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: zoom(20) },
  top: { height: zoom(56), gap: zoom(14) },
  bottom: { height: zoom(104), justifyContent: 'space-around' },
});
