import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { loginPictures } from '@/app/config/pictures';
import { StatusBar } from '@/platform/views/StatusBar';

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
