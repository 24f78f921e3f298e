import light from '@expo-google-fonts/barlow/300Light/Barlow_300Light.ttf';
import regular from '@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf';
import medium from '@expo-google-fonts/barlow/500Medium/Barlow_500Medium.ttf';
import bold from '@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf';
import black from '@expo-google-fonts/barlow/900Black/Barlow_900Black.ttf';
import { useFaces } from '@/platform/views/fonts';

const files = {
  'DINPro-Light': light,
  'DINPro-Regular': regular,
  'DINPro-Medium': medium,
  'DINPro-Bold': bold,
  'DINPro-Black': black,
};

/** Brings the theme's faces to the app; true once texts can be drawn. */
export const useThemeFaces = (): boolean => useFaces(files);
