import { useNavigation } from '@react-navigation/native';

/** Leaves the page, once: a second press or a late answer doesn't close the page below too. */
export function useGoBack(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
