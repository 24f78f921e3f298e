/*
 * Draws a guide topic as a red pill with icon and title, either to press in a list or as the
 * heading of the topic's own page.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { Picture } from '@/app/config/pictures';
import { themes, Touchable } from '@/ui';

interface GuideMenuButtonProps {
  title: string;
  image?: Picture;
  onPress?: () => void;
  isTitleBar?: boolean;
}

/** A topic of the guides: as a button, or over its own page. */
export function GuideMenuButton({
  title,
  image,
  onPress,
  isTitleBar = false,
}: GuideMenuButtonProps) {
  const { width } = useWindowDimensions();
  // Shared by both forms, so that the heading looks like the button that led to it.
  const content = (
    <>
      <Image source={image} style={styles.icon} />
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </>
  );
  // The heading is a plain view and ignores onPress. In a window 400 wide it takes 300, which
  // leaves room for something on both sides, while the button takes 320 and adds a vertical
  // margin.
  return isTitleBar ? (
    <View style={[styles.pill, { width: 0.75 * width }]}>{content}</View>
  ) : (
    <Touchable
      accessibilityLabel={title}
      onPress={onPress}
      style={[styles.pill, styles.spaced, { width: 0.8 * width }]}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    height: 50,
    paddingLeft: 10,
    paddingRight: 24,
    borderRadius: 30,
    backgroundColor: '#E30613',
  },
  spaced: { marginVertical: 10 },
  icon: { width: 40, height: 40 },
  title: {
    ...themes.face.Bold,
    flex: 1,
    color: themes.color.white,
    fontSize: 18,
    lineHeight: 22,
    letterSpacing: 0.5,
    textAlign: 'center',
  },
});
