import { View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/glyphs';

interface TabBarIconProps {
  icon: IconName;
  color: string;
  focused?: boolean;
}

/** An icon of the bottom tab bar, under a line while its tab is open. */
export const TabBarIcon = ({ icon, color, focused }: TabBarIconProps) => (
  <View style={{ alignItems: 'center' }}>
    <View
      style={{
        width: 32,
        height: 2,
        marginBottom: 2,
        backgroundColor: focused ? color : 'transparent',
      }}
    />
    <Icon name={icon} size={32} color={color} />
  </View>
);
