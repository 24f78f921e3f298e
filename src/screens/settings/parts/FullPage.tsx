import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { globalStyles, mixin, SafeAreaView } from '@/ui';
import { PairBack } from '@/ui/basics/PairBack';

interface FullPageProps {
  title: string;
  onClose: () => void;
}

/** A setting that takes the whole screen, under its title and the button that closes it. */
export const FullPage = ({ title, onClose, children }: PropsWithChildren<FullPageProps>) => (
  <SafeAreaView style={globalStyles.fullContainer}>
    <PairBack title={title} goBack={onClose} boxStyle={styles.header} />
    <View style={styles.body}>{children}</View>
  </SafeAreaView>
);

const { zoom } = mixin;

const styles = StyleSheet.create({
  header: { position: 'relative', top: 0, paddingTop: zoom(16), paddingHorizontal: zoom(20) },
  body: { flex: 1, marginTop: zoom(12) },
});
