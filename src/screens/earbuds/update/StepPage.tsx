/*
 * Lays out a step of the earbuds' update and holds the small parts and text styles that such pages
 * share. StepPage stacks a close row, a scrolling middle and an optional button bar; the pages
 * pass their own content as children. Steps uses a line's text as its key, so no two lines of one
 * list may be equal.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { earbudsUpdatePictures, type Picture } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { Button, mixin, NavigationButtons, SafeAreaView, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { NumberedLine } from '@/ui/basics/NumberedLine';

/**
 * A title given as 'A' or as ['A', 'B'] goes through the same flattening and is joined with line
 * breaks into one heading.
 */
interface StepPageProps {
  /** One line, or one text a line. */
  title: string | readonly string[];
  /** Under the title. */
  line?: string;
  /**
   * Puts the warning sign beside the line; without a line it has no effect.
   */
  warns?: boolean;
  /**
   * Left out, it leaves no gap of its own: the remaining parts are spread over the height.
   */
  picture?: Picture;
  /** Shows the close button. */
  onClose?: () => void;
  /**
   * Stand below the picture and scroll with it, unlike the buttons, which stay outside the scroll
   * view.
   */
  children?: ReactNode;
  /** At the bottom. */
  buttons?: ReactNode;
}

/** A step of the earbuds' update. Its picture takes the room that the texts leave. */
export const StepPage = ({
  title,
  line,
  warns,
  picture,
  onClose,
  children,
  buttons,
}: StepPageProps) => (
  <SafeAreaView style={styles.page}>
    <View style={styles.close}>
      {onClose && <NavigationButtons cancel iconSize={27} onCancel={onClose} />}
    </View>
    <ScrollView contentContainerStyle={styles.middle}>
      <Text role="heading" style={styles.title}>
        {[title].flat().join('\n')}
      </Text>
      {line !== undefined && (
        <View style={styles.line}>
          {warns && <Image source={earbudsUpdatePictures.warning} style={styles.warning} />}
          <CentredText style={[stepStyles.text, styles.yielding]}>{line}</CentredText>
        </View>
      )}
      {picture !== undefined && (
        <Image source={picture} contentFit="contain" style={styles.picture} />
      )}
      {children}
    </ScrollView>
    {Boolean(buttons) && <View style={styles.buttons}>{buttons}</View>}
  </SafeAreaView>
);

export const Busy = () => <ActivityIndicator size="large" color={themes.color.red} />;

export const TryAgain = ({ onPress }: { onPress: () => void }) => (
  <Button title={i18n.t('OryneTryAgain')} onPress={onPress} />
);

/** What to do, one text a line. */
export const Steps = ({ lines }: { lines: readonly string[] }) => (
  <View style={styles.steps}>
    {lines.map((line) => (
      <NumberedLine key={line} text={line} style={stepStyles.step} />
    ))}
  </View>
);

const { zoom } = mixin;
const { small, middle } = themes.fontSize;
/**
 * The base of the left-aligned and the centred text. The line height is the font size plus 6,
 * scaled as a sum.
 */
const body = { ...mixin.regularFont(middle), lineHeight: zoom(middle + 6) };

/**
 * Exported so that the pages' own texts match those drawn here.
 */
export const stepStyles = StyleSheet.create({
  step: body,
  text: { ...body, textAlign: 'center' },
  heading: { ...mixin.boldFont(middle), lineHeight: zoom(middle + 6), textAlign: 'center' },
  note: { ...mixin.regularFont(small), lineHeight: zoom(small + 6) },
  link: { color: themes.color.red, textDecorationLine: 'underline' },
});

/**
 * The close row keeps its height without a button, so the title doesn't jump when closing becomes
 * impossible; if zoom(44) gave 36, it would still be 40 high. flexGrow stretches the content to
 * the full height, which lets the picture take what is left; once it is down to zoom(70), the page
 * scrolls instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.white },
  close: { justifyContent: 'flex-end', height: Math.max(zoom(44), 40) },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: zoom(14),
    paddingTop: zoom(6),
    paddingBottom: zoom(20),
    paddingHorizontal: zoom(24),
  },
  title: { ...mixin.lightFont(20, undefined, 1), lineHeight: zoom(26), textAlign: 'center' },
  // A long text stands under its sign.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: zoom(8),
  },
  yielding: { flexShrink: 1 },
  warning: { width: zoom(20), height: zoom(20) },
  picture: { flex: 1, width: '84%', minHeight: zoom(70) },
  steps: { gap: zoom(6) },
  buttons: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginTop: zoom(4),
    marginBottom: zoom(28),
  },
});
