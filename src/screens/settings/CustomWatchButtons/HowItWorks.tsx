/*
 * Covers the page with a title and three paragraphs of explanation. The whole layer is one
 * Pressable, so a tap anywhere, text included, calls onClose.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { useBackKey } from '@/screens/shared/useBackKey';
import { mixin, themes } from '@/ui';

/**
 * Shown in this order; the keys also serve as React keys, so none may appear twice.
 */
const paragraphs = ['CWB_BRIEF_CONTENT1', 'CWB_BRIEF_CONTENT2', 'CWB_BRIEF_CONTENT3'] as const;

/** Explains the page, over all of it. */
export function HowItWorks({ onClose }: { onClose: () => void }) {
  // Gives the back key the same way out as a tap.
  useBackKey(onClose);
  return (
    <Pressable onPress={onClose} style={styles.layer}>
      <Text role="heading" style={styles.title}>
        {i18n.t('CWB_BRIEF_TITLE')}
      </Text>
      {paragraphs.map((key) => (
        <Text key={key} style={styles.paragraph}>
          {i18n.t(key)}
        </Text>
      ))}
    </Pressable>
  );
}

const { zoom } = mixin;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    gap: zoom(20),
    padding: zoom(40),
    backgroundColor: 'rgba(255, 255, 255, 0.97)',
  },
  title: { ...mixin.boldFont(22), lineHeight: zoom(28) },
  paragraph: { ...mixin.regularFont(middle), lineHeight: zoom(middle + 8) },
});
