import { Image } from 'expo-image';
import { useEffect, type PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppConstants } from '@/app/config/AppConstants';
import { onBackKey } from '@/platform/backKey';
import { screenCustomizationIcon } from '@/scale/dashboard/scaleImages';
import { Icon, mixin, Touchable } from '@/ui';
import { Layer } from '@/ui/overlays/Layer';

const { zoom } = mixin;

/** Lies over all screens for as long as its page draws it. The back key does nothing meanwhile. */
export function OverAll({ children }: PropsWithChildren) {
  useEffect(() => onBackKey(() => true), []);
  return <Layer open>{children}</Layer>;
}

export const ScalePicture = ({ size }: { size: number }) => (
  <Image
    source={AppConstants.tarvelDefaultImage}
    contentFit="contain"
    style={{ width: size, height: size, alignSelf: 'center' }}
  />
);

interface TickProps {
  /** What is ticked, for screen readers. */
  label: string;
  checked: boolean;
  onPress: () => void;
}

export const Tick = ({ label, checked, onPress }: TickProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={checked}
    style={styles.tick}
    onPress={onPress}
  >
    <Icon name="ioniconCheckmark" size={30} color={checked ? 'green' : '#e7e7e7'} />
  </Touchable>
);

interface HealthTypeRowProps {
  /** Its place among the scale's screens. */
  icon: number;
  title: string;
  checked: boolean;
  /** Without it the row can't be chosen, and has no mark. */
  onPress?: () => void;
}

/** One of the scale's values, to be chosen or not. */
export function HealthTypeRow({ icon, title, checked, onPress }: HealthTypeRowProps) {
  const label = title.replace('\n', ' ');
  return (
    <View style={styles.row}>
      <Image source={screenCustomizationIcon(icon)} contentFit="contain" style={styles.icon} />
      <Text style={styles.title}>{label}</Text>
      {onPress && <Tick label={label} checked={checked} onPress={onPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tick: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zoom(16),
    minHeight: Math.max(45, zoom(52)),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#d3d5d9',
  },
  icon: { width: zoom(34), height: zoom(34) },
  title: { ...mixin.regularFont(17), lineHeight: zoom(22), flex: 1 },
});
