/*
 * Frames the pages that offer products: the sign, a title, then the children they pass. The title
 * comes as a pair that is split in the parameter list, its first part light and its second bold.
 * Both parts lie in one View with the heading role, which makes them a single heading in two
 * weights.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, mixin, SafeAreaView, themes } from '@/ui';
import { ownStyles } from '../onboardingStyles';

/** The brand's sign over a title, and products to choose from. */
export const ProductPage = ({
  title: [first, second],
  children,
}: PropsWithChildren<{ title: readonly [string, string] }>) => (
  <SafeAreaView style={ownStyles.fullContainer}>
    <View style={styles.top}>
      <Icon name="quillmor" size={zoom(30)} color={themes.color.red} />
      <View role="heading">
        <Text style={[styles.title, styles.light]}>{first}</Text>
        <Text style={[styles.title, styles.bold]}>{second}</Text>
      </View>
    </View>
    {children}
  </SafeAreaView>
);

const { zoom } = mixin;
const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: zoom(10), paddingTop: zoom(16), paddingBottom: zoom(18) },
  title: { textAlign: 'center' },
  light: { ...mixin.lightFont(20, undefined, 1), lineHeight: zoom(26) },
  bold: { ...mixin.boldFont(20, undefined, 1), lineHeight: zoom(26) },
});
