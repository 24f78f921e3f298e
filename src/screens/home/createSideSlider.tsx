import { createDrawerNavigator } from '@react-navigation/drawer';
import type { ComponentType, ReactElement } from 'react';
import { Dimensions } from 'react-native';
import { useIsPast } from '@/app/utils/useIsPast';
import { iconLabel } from '@/ui/icons/iconLabel';
import { SideSliderMenu } from './SideSliderMenu/SideSliderMenu';

/** A product's home behind the drawer that leads to the other products. */
export function createSideSlider(
  screen: ComponentType,
  defaultSelectedItem = 0,
): () => ReactElement {
  const Drawer = createDrawerNavigator();
  const width = Dimensions.get('window').width * 0.8;
  return function SideSlider() {
    // The first frame is left to the page in front.
    const isStanding = useIsPast(0);
    return (
      <Drawer.Navigator
        screenOptions={{
          headerShown: false,
          drawerType: 'slide',
          drawerPosition: 'left',
          drawerStyle: { width },
          overlayAccessibilityLabel: iconLabel('close'),
        }}
        drawerContent={() =>
          isStanding && <SideSliderMenu defaultSelectedItem={defaultSelectedItem} />
        }
      >
        <Drawer.Screen name="MyMain" component={screen} />
      </Drawer.Navigator>
    );
  };
}
