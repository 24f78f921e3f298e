import { Text, View } from 'react-native';
import { hostOS } from '@/platform/host';

export function AppRoot() {
  return (
    <View>
      <Text>Rivanta on {hostOS()}</Text>
    </View>
  );
}
