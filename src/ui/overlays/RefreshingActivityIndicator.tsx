/*
 * Turns a small picture for as long as `loading` is true and draws nothing otherwise. One animated
 * value runs from 0 to 1 again and again, and is drawn as an angle.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { reloadPicture } from '@/app/config/pictures/home';
import { mixin } from '../theme/mixin';

interface RefreshingActivityIndicatorProps {
  loading?: boolean;
  /** Its place on the page. */
  Top?: number;
  Left?: number;
}

/** The small turning arrow of a page that reloads. */
export function RefreshingActivityIndicator({
  loading = false,
  Top = 90,
  Left = 25,
}: RefreshingActivityIndicatorProps) {
  // Made once and kept, so that a redraw doesn't swap the value under a running animation.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!loading) return;
    // A new load starts upright, not at the angle where the last one stopped.
    turn.setValue(0);
    // Linear, so that one turn runs into the next without slowing down.
    const turning = Animated.loop(
      Animated.timing(turn, { ...mixin.animate(1000), toValue: 1, easing: Easing.linear }),
    );
    turning.start();
    // Ends the loop when `loading` turns false or the component goes.
    return () => turning.stop();
  }, [loading, turn]);

  if (!loading) return null;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      role="progressbar"
      style={{ position: 'absolute', top: Top, left: Left, transform: [{ rotate }] }}
    >
      <Image source={reloadPicture} style={{ width: 27, height: 27 }} />
    </Animated.View>
  );
}
RefreshingActivityIndicator.displayName = 'reload-icon';
