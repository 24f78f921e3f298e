import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type TextProps } from 'react-native';
import type { Picture } from '@/app/config/pictures';
import { globalStyles, KeyboardSafeAreaView, mixin, NavigationButtons, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { isSmallWindow } from '@/ui/theme/scale';

interface SetupPageProps {
  title: string;
  children: ReactNode;
  buttons: ReactNode;
  /** Hears whether the keyboard covers part of the page. */
  onKeyboard?: (isShown: boolean) => void;
}

/** A page of the set-up with much on it: the middle scrolls where it must, and all stays above the keyboard. */
export function SetupPage({ title, children, buttons, onKeyboard }: SetupPageProps) {
  const [isCovered, setCovered] = useState(false);
  // A small window has room for the fields alone.
  const isTight = isCovered && isSmallWindow;
  return (
    <KeyboardSafeAreaView
      onToggle={(covered) => {
        setCovered(covered);
        onKeyboard?.(covered);
      }}
      outerStyle={globalStyles.fullContainer}
      style={styles.page}
    >
      {!isTight && (
        <CentredText role="heading" style={styles.title}>
          {title}
        </CentredText>
      )}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.middle}>
        {children}
      </ScrollView>
      <View style={styles.buttons}>{buttons}</View>
    </KeyboardSafeAreaView>
  );
}

/** Back, and beside it the way on where there is one. */
export function BackAndOn({ onOK, next = false }: { onOK?: (() => void) | false; next?: boolean }) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  return (
    <NavigationButtons
      prev
      next={next && !!onOK}
      confirm={!next && !!onOK}
      // A page that is on its way out can still be pressed.
      onCancel={() => isInFront && navigation.goBack()}
      onOK={onOK || undefined}
    />
  );
}

export const Line = ({ bold, style, ...rest }: TextProps & { bold?: boolean }) => (
  <CentredText {...rest} style={[styles.line, bold && styles.bold, style]} />
);

/** Takes the room that the texts leave. */
export const Illustration = ({ source }: { source: Picture }) => (
  <Image source={source} contentFit="contain" style={styles.picture} />
);

const { zoom } = mixin;
const { small, middle } = themes.fontSize;

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: {
    ...mixin.lightFont(middle, themes.color.normalTextColor, 1),
    lineHeight: zoom(middle + 6),
    marginTop: zoom(isSmallWindow ? 10 : 28),
    marginHorizontal: zoom(24),
  },
  middle: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    gap: zoom(isSmallWindow ? 8 : 12),
    paddingVertical: zoom(8),
    paddingHorizontal: zoom(28),
  },
  buttons: {
    justifyContent: 'center',
    minHeight: 44,
    marginTop: zoom(6),
    marginBottom: zoom(isSmallWindow ? 8 : 20),
  },
  line: { ...mixin.regularFont(small), lineHeight: zoom(small + 5) },
  bold: themes.face.Bold,
  picture: { flex: 1, minHeight: zoom(80), maxHeight: zoom(260) },
});
