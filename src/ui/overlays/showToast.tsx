import { Text, View } from 'react-native';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';
import { toasts } from './layers';

/** Shows a text for that many milliseconds, then takes this very text off and says so. */
export function showToast(text: string, duration: number, done?: () => void): void {
  if (!text) return;
  const key = toasts.add(<Toast text={text} />);
  setTimeout(() => {
    toasts.remove(key);
    done?.();
  }, duration);
}

const Toast = ({ text }: { text: string }) => (
  <View
    role="status"
    accessibilityLiveRegion="polite"
    style={{
      minHeight: 45,
      maxWidth: screenStyles.width * 0.7 + 40,
      justifyContent: 'center',
      paddingVertical: 5,
      paddingHorizontal: 20,
      borderRadius: 10,
      backgroundColor: themes.color.black,
    }}
  >
    <Text
      style={{
        color: themes.color.white,
        fontFamily: themes.fontFamily.Regular,
        fontSize: 16,
        lineHeight: 25,
        textAlign: 'center',
      }}
    >
      {text}
    </Text>
  </View>
);
