import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { loginPictures } from './config/pictures';

/** What is seen until the first page is known. */
export function Launch() {
  return (
    <Image
      source={loginPictures.launch}
      alt="Rivanta"
      style={StyleSheet.absoluteFill}
      contentFit="cover"
    />
  );
}
