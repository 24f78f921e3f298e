/*
 * Draws the sound page of the earbuds around a single EqualizerControl, which holds what the
 * switch, the curve, the sliders and the profiles show. Store values go into the control through
 * effects, and its view comes back through useSyncExternalStore and is handed down as props.
 * Touches go straight to the control, so the children keep no copy of the chosen state.
 */
import { Image } from 'expo-image';
import { memo, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { equalizerPictures as pictures } from '@/app/config/pictures';
import { ORYNE } from '@/app/config/productIds';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { AvatarDeviceStatus } from '@/screens/home/AvatarDeviceStatus';
import { HomeHeader } from '@/screens/home/HomeHeader';
import { globalStyles, SafeAreaView, Touchable } from '@/ui';
import { thumbSlop } from '@/ui/basics/thumbSlop';
import { useEarbudsHome } from '../useEarbudsHome';
import { Curve } from './Curve';
import { EqualizerControl } from './EqualizerControl';
import { Profiles } from './Profiles';
import { Sliders } from './Sliders';

/**
 * Serves as the switch's height, the knob's side and the base of the touch slop. The switch is 56
 * wide, twice this, so the knob covers one half and flex-end puts it on the other.
 */
const HEIGHT = 28;

interface OnOffProps {
  isOn: boolean;
  disabled: boolean;
  onPress: () => void;
}

const OnOff = memo(function OnOff({ isOn, disabled, onPress }: OnOffProps) {
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={i18n.t('equalizerLabel')}
      aria-checked={isOn}
      hitSlop={thumbSlop(HEIGHT)}
      style={styles.switch}
      onPress={disabled ? undefined : onPress}
    >
      <Image
        source={isOn ? pictures.switchBaseOn : pictures.switchBaseOff}
        style={StyleSheet.absoluteFill}
      />
      <Image
        source={isOn ? pictures.knobOn : pictures.knobOff}
        style={[styles.knob, isOn && styles.right]}
      />
    </Touchable>
  );
});

function Equalizer() {
  // The initializer function runs once per mount; passing a new control directly would build one
  // at every render.
  const [control] = useState(() => new EqualizerControl());
  // React needs shown to return the same object until something changes, or it would render
  // without end. Splitting off levels lets the memo of Profiles hold while only the levels move.
  const { levels, ...chosen } = useSyncExternalStore(control.watch, control.shown);
  const isLinked = useSelector(
    ({ local: { device } }: RootState) => device.type === ORYNE && Boolean(device.isConnect),
  );
  const bandLevel = useSelector(({ local }: RootState) => local.equalizer.bandLevel);
  // Effects run in the order written, so at mount the control gets the levels before the link
  // state.
  useEffect(() => control.followLevels(bandLevel), [control, bandLevel]);
  useEffect(() => control.followLink(isLinked), [control, isLinked]);
  // Has only a cleanup, and since the control never changes, that runs at unmount.
  useEffect(() => () => control.close(), [control]);

  const { isOn } = chosen;
  return (
    <View style={styles.equalizer}>
      <OnOff isOn={isOn} disabled={!isLinked} onPress={control.toggle} />
      <Curve levels={levels} isOn={isOn} />
      <Sliders control={control} levels={levels} isOn={isOn} />
      <Profiles control={control} {...chosen} />
    </View>
  );
}

/** The earbuds' home on Android: their sound. */
export function OryneEqualizerScreen() {
  useEarbudsHome();
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <HomeHeader isForEarBuds />
      <AvatarDeviceStatus isForEarBuds />
      <Equalizer />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  equalizer: { flex: 1 },
  // It stands in the free middle of the row above, which leaves a small phone room for the sliders.
  switch: { alignSelf: 'center', width: 56, height: HEIGHT, marginTop: -18, marginBottom: 2 },
  knob: { width: HEIGHT, height: HEIGHT },
  right: { alignSelf: 'flex-end' },
});
