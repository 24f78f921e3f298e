import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { globalStyles, mixin, SafeAreaView, themes } from '@/ui';
import { HeaderContentBlock } from '@/ui/basics/HeaderContentBlock';

interface PairingPageProps {
  /** One line, or one text a line. */
  title: string | readonly string[];
  /** Run together when it is a list. */
  content?: string | readonly string[];
  /** Under the content. */
  more?: ReactNode;
  /** The middle, which takes the room that is left. */
  children?: ReactNode;
  /** At the bottom. */
  buttons?: ReactNode;
}

/** A step of a pairing: what it is, what to do, a picture of that, and the way on. */
export const PairingPage = ({ title, content, more, children, buttons }: PairingPageProps) => (
  <SafeAreaView style={globalStyles.fullContainer}>
    <HeaderContentBlock
      headerLabels={[title].flat()}
      contentLabels={content}
      addContent={more}
      containerStyle={styles.top}
      textContentStyle={!more && styles.content}
    />
    <View style={styles.middle}>{children}</View>
    <View style={styles.buttons}>{buttons}</View>
  </SafeAreaView>
);

const { zoom } = mixin;

const styles = StyleSheet.create({
  top: { paddingTop: zoom(36) },
  // The picture stays where it is when there is nothing more to say.
  content: { minHeight: 2 * zoom(themes.fontSize.small + 8) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginBottom: zoom(40),
  },
});
