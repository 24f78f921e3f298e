/*
 * Draws a sign that turns while values are read and goes away once its last turn is complete. The
 * store's reload number starts and stops it, and one animated number counts the turns across all
 * changes between the two.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { reloadPicture } from '@/app/config/pictures';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { mixin } from '@/ui/theme/mixin';

/**
 * The time of one turn in milliseconds.
 */
const TURN = 800;
/** More than any reading takes. */
const MANY_TURNS = 1000;

/** Turns while the home pages' values are being read. */
export function RefreshSign() {
  const isReading = useSelector(({ control }: RootState) => control.reload > 0);
  return <TurningSign isReading={isReading} />;
}

/** Always turns to the end of a turn. */
export function TurningSign({ isReading }: { isReading: boolean }) {
  const [isShown, setIsShown] = useState(isReading);
  const [turns] = useState(() => new Animated.Value(0));
  // Set while rendering, so the sign appears at once. Hiding is left to the end of the animation.
  if (isReading && !isShown) setIsShown(true);

  // Goes on from where the sign stands. When reading ends at 3.4 turns, it runs to 4, which takes
  // 0.6 of a turn or 480 ms.
  useEffect(() => {
    turns.stopAnimation((at) => {
      const toValue = isReading ? at + MANY_TURNS : Math.ceil(at);
      const { linear: easing } = Easing;
      Animated.timing(turns, { ...mixin.animate((toValue - at) * TURN), toValue, easing }).start(
        ({ finished }) => finished && setIsShown(isReading),
      );
    });
    // An animation stopped here reports that it did not finish, so a reading that begins during
    // the last turn does not get its sign hidden.
    return () => turns.stopAnimation();
  }, [turns, isReading]);

  if (!isShown) return null;
  // The range goes on beyond 1, so 2.5 turns are 900 degrees.
  const rotate = turns.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      role="progressbar"
      aria-label={i18n.t('refresh')}
      style={[styles.sign, { transform: [{ rotate }] }]}
    >
      <Image source={reloadPicture} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const size = mixin.zoom(27);
const styles = StyleSheet.create({ sign: { width: size, height: size } });
