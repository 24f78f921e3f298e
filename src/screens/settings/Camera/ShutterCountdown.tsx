/*
 * Draws a number that counts down once a second over the camera and then calls back once. Mounting
 * starts the count and unmounting stops it, so the parent controls it just by rendering it or not.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { mixin, themes } from '@/ui';

const SECONDS = 3;

/** Time to pose. It counts for as long as it is drawn. */
export function ShutterCountdown({ onCoutdownFinished }: { onCoutdownFinished: () => void }) {
  const [shown, setShown] = useState(SECONDS);
  // Lets the interval call the parent's latest callback without restarting on each of its renders.
  const finish = useEffectEvent(onCoutdownFinished);
  useEffect(() => {
    let left = SECONDS;
    const timer = setInterval(() => {
      left -= 1;
      // Shows 3 at the start, 2 after one second and 1 after two; at three seconds it finishes, so
      // 0 is never drawn.
      if (left > 0) return setShown(left);
      clearInterval(timer);
      finish();
    }, 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <View pointerEvents="none" style={styles.layer}>
      <View role="timer" style={styles.circle}>
        <Text style={styles.number}>{shown}</Text>
      </View>
    </View>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: zoom(150),
    height: zoom(150),
    borderRadius: zoom(75),
    borderWidth: 3,
    borderColor: 'lightgrey',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { ...mixin.lightFont(90, themes.color.white), lineHeight: zoom(108) },
});
