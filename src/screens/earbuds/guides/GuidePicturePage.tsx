/*
 * Shows one guide as a tall picture that scrolls under a fixed bar with a back arrow and the
 * topic's heading.
 */
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { Picture } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import { WordedPicture } from '@/platform/views/WordedPicture';
import { SafeAreaView, themes, Touchable } from '@/ui';
import { isSystemFace } from '@/ui/theme/faces';
import { GuideMenuButton } from './GuideMenuButton';

interface GuidePicturePageProps {
  title: string;
  /** The topic's icon. */
  image?: Picture;
  /**
   * The guide itself, laid out at 370 by 720; the title doubles as its alternative text.
   */
  contentImage?: Picture;
  /** Goes back. */
  onPress: () => void;
}

export function GuidePicturePage({ title, image, contentImage, onPress }: GuidePicturePageProps) {
  // Shrinks the picture for narrow windows but never enlarges it. A width of 320 gives about
  // 0.865, so the guide becomes 320 by about 623 and keeps its proportions.
  const fit = Math.min(1, useWindowDimensions().width / 370);
  // The empty view after the heading is as wide as the back button, which keeps the heading
  // centred. In a window 320 wide the row is just full: 40 + 240 + 40.
  return (
    <SafeAreaView aria-modal style={styles.page}>
      <View style={styles.top}>
        <Touchable
          accessibilityLabel={i18n.t('back')}
          hitSlop={4}
          style={styles.back}
          onPress={onPress}
        >
          <Text style={styles.arrow}>{'<'}</Text>
        </Touchable>
        <GuideMenuButton isTitleBar title={title} image={image} />
        <View style={styles.back} />
      </View>
      <ScrollView contentContainerStyle={styles.guide}>
        <WordedPicture
          source={contentImage}
          alt={title}
          fontFamily={isSystemFace ? undefined : themes.fontFamily.Regular}
          style={{ width: 370 * fit, height: 720 * fit }}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.white },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 60 },
  back: { width: 40, alignItems: 'center' },
  arrow: { ...themes.face.Regular, color: '#cfcfcf', fontSize: 40, lineHeight: 48 },
  guide: { alignItems: 'center', paddingTop: 9 },
});
