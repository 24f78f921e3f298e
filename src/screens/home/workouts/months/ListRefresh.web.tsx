import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  StyleSheet,
  View,
  type RefreshControlProps,
} from 'react-native';
import { themes } from '@/ui';
import { Pull } from '../../pullDown/Pull';

const SIGN = 44;

/** A browser has no `RefreshControl`. A list hands itself to this one as its child. */
export function ListRefresh({ refreshing, onRefresh, children }: RefreshControlProps) {
  const holder = useRef<View>(null);
  const [pull, setPull] = useState<Pull>();
  const latest = useRef({ refreshing, onRefresh });
  useEffect(() => {
    latest.current = { refreshing, onRefresh };
  });
  useEffect(() => {
    const list = (holder.current as unknown as HTMLElement).firstElementChild;
    setPull(
      new Pull(
        () => !latest.current.refreshing && list?.scrollTop === 0,
        () => latest.current.onRefresh?.(),
      ),
    );
  }, []);
  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }) => pull?.measure(nativeEvent.layout.height)}
      {...pull?.handlers}
    >
      <Animated.View
        aria-hidden={!refreshing}
        // A style that let go of the pull's value would stop the list on its way back.
        style={[styles.sign, { opacity: pull ? Animated.add(pull.sign, refreshing ? 1 : 0) : 0 }]}
      >
        <ActivityIndicator
          animating={refreshing}
          hidesWhenStopped={false}
          color={themes.color.gray}
        />
      </Animated.View>
      <Animated.View
        ref={holder}
        style={{
          flex: 1,
          marginTop: refreshing ? SIGN : 0,
          transform: [{ translateY: pull?.offset ?? 0 }],
        }}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  sign: { position: 'absolute', right: 0, left: 0, height: SIGN, justifyContent: 'center' },
});
