import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

interface TabPress {
  /** The tab was the one shown already. */
  wasOpen: boolean;
  /** Keeps the tabs as they are: no other tab opens, and an open one stays on its page. */
  prevent: () => void;
}

/** Hears each press on the tab whose screen calls it. */
export function useTabPress(hear: (press: TabPress) => void): void {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const onPress = useEffectEvent(hear);
  useEffect(
    () =>
      navigation.addListener('tabPress', (event) =>
        onPress({ wasOpen: navigation.isFocused(), prevent: () => event.preventDefault() }),
      ),
    [navigation],
  );
}
