import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { Picture } from '@/app/config/pictures/picture';
import { themes } from '@/ui/theme/themes';

interface ScaleTabBarIconProps {
  focused: boolean;
  imageSource: Picture;
  underlineImage: Picture;
  word: string;
}

export const ScaleTabBarIcon = ({
  focused,
  imageSource,
  underlineImage,
  word,
}: ScaleTabBarIconProps) => (
  <View style={styles.column}>
    <Image source={imageSource} contentFit="contain" style={styles.picture} />
    <Text numberOfLines={1} style={styles.word}>
      {word}
    </Text>
    <View style={styles.underline}>
      {focused && (
        <Image source={underlineImage} contentFit="contain" style={StyleSheet.absoluteFill} />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center' },
  picture: { width: 25, height: 25 },
  word: { ...themes.face.Medium, fontSize: 8, lineHeight: 11, color: themes.color.normalTextColor },
  underline: { width: '50%', height: 10, marginTop: -2 },
});
