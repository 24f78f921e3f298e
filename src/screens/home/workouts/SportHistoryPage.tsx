/*
 * Lays the workout history over its whole parent, with an arrow handle at the bottom. The parent
 * moves the page through `style` and receives drags through `panHandlers`, which sit on the handle
 * alone, so the list above keeps its own touches.
 */
import type { ComponentProps } from 'react';
import { Animated, StyleSheet, View, type GestureResponderHandlers } from 'react-native';
import { laterScreen } from '@/app/navigation/laterScreen';
import { Icon } from '@/ui';
import { mixin } from '@/ui/theme/mixin';

/**
 * Created once, outside the component: a new one per render would be another type to React and
 * remount the menu.
 */
const HistoryMenu = laterScreen(async () => (await import('./months/HistoryMenu')).HistoryMenu);

interface SportHistoryPageProps {
  style?: ComponentProps<typeof Animated.View>['style'];
  /** Of the drag that brought the page here, and takes it away again. */
  panHandlers?: GestureResponderHandlers;
}

/** The workouts, month by month. */
export const SportHistoryPage = ({ style, panHandlers }: SportHistoryPageProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, style]}>
    <HistoryMenu />
    <View {...panHandlers} style={styles.handle}>
      <Icon name="arrowUp" size={mixin.zoom(35)} />
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({
  handle: {
    alignItems: 'center',
    justifyContent: 'center',
    height: mixin.zoom(75),
    marginTop: 'auto',
  },
});
