import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { StatusBar } from '@/platform/StatusBar';
import { loginPictures } from './config/pictures';

/** What is seen until the first page is known. */
export function Launch() {
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Image
        source={loginPictures.launch}
        alt="Rivanta"
        style={StyleSheet.absoluteFill}
        contentFit="cover"
      />
    </>
  );
}
