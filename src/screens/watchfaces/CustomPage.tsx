import { createStackNavigator } from '@react-navigation/stack';
import { useDispatch } from 'react-redux';
import { cacheTabAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { useTabPress } from '@/screens/shared/useTabPress';
import { themes } from '@/ui';
import { WFHome } from './WFHome/WFHome';

const Stack = createStackNavigator();

/** The tab of the watch faces. */
export function CustomPage() {
  const dispatch = useDispatch<AppDispatch>();
  useTabPress(({ wasOpen }) => {
    if (!wasOpen) dispatch(cacheTabAction('Custom'));
  });
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        cardStyle: { flex: 1, backgroundColor: themes.color.white },
      }}
    >
      <Stack.Screen name="WFHome" component={WFHome} />
    </Stack.Navigator>
  );
}
