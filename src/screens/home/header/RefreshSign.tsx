import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { reloadPicture } from '@/app/config/pictures';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { mixin } from '@/ui/theme/mixin';

const TURN = 800;

/** Turns while values are being read, and always to the end of a turn. */
export function RefreshSign() {
  const isReading = useSelector(({ control }: RootState) => control.reload > 0);
  const [turn, setTurn] = useState(0);
  const [angle] = useState(() => new Animated.Value(0));
  if (isReading && turn === 0) setTurn(1);

  const turned = useEffectEvent(() => setTurn(isReading ? turn + 1 : 0));
  useEffect(() => {
    if (turn === 0) return;
    angle.setValue(0);
    const turning = Animated.timing(angle, {
      ...mixin.animate(TURN),
      toValue: 1,
      easing: Easing.linear,
    });
    turning.start(({ finished }) => finished && turned());
    return () => turning.stop();
  }, [angle, turn]);

  if (turn === 0) return null;
  const rotate = angle.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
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
