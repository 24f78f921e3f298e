import { Image } from 'expo-image';
import { useContext, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { Picture } from '@/app/config/pictures';
import { KeyboardSafeAreaView, SafeAreaView, themes } from '@/ui';
import { ownStyles } from './onboardingStyles';

interface OnboardingContainerProps {
  /** Fills the screen behind the page. */
  image?: Picture;
  /** The picture is a dark one. */
  isDark?: boolean;
  /** What the picture shows lies at its bottom, and not at its top. */
  isLow?: boolean;
  /** For a page with fields: hears whether the keyboard covers part of it. */
  onToggle?: (covered: boolean) => void;
}

const { bottom } = themes.forceInset;

/** The page of every screen on the way to an account and a device. */
export function OnboardingContainer({
  image,
  isDark = false,
  isLow = false,
  onToggle,
  children,
}: PropsWithChildren<OnboardingContainerProps>) {
  const insets = useContext(SafeAreaInsetsContext);
  if (image)
    return (
      <View style={[ownStyles.fullContainer, isDark ? styles.dark : styles.pale]}>
        <Image
          source={image}
          contentFit="cover"
          contentPosition={isLow ? 'bottom' : 'top'}
          style={StyleSheet.absoluteFill}
        />
        {/* A home bar lifts the buttons: what lies above them follows, and the picture behind fills the gap. */}
        {isLow && !!insets?.bottom && (
          <Image
            source={image}
            contentFit="cover"
            contentPosition="bottom"
            style={[StyleSheet.absoluteFill, { top: -insets.bottom, bottom: insets.bottom }]}
          />
        )}
        <SafeAreaView forceInset={bottom} style={styles.over}>
          {children}
        </SafeAreaView>
      </View>
    );
  if (onToggle)
    return (
      <KeyboardSafeAreaView
        onToggle={onToggle}
        forceInset={bottom}
        outerStyle={ownStyles.container}
        style={ownStyles.container}
      >
        {children}
      </KeyboardSafeAreaView>
    );
  return (
    <SafeAreaView forceInset={bottom} style={ownStyles.container}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  over: { flex: 1, backgroundColor: 'transparent' },
  // Until the picture is there.
  pale: { backgroundColor: '#eef1f5' },
  dark: { backgroundColor: '#1f2d48' },
});
