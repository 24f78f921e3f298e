import { View } from 'react-native';

/** Widens the pressable around it; a browser knows no `hitSlop`. */
export const HitArea = ({ slop }: { slop: number }) => (
  <View style={{ position: 'absolute', top: -slop, right: -slop, bottom: -slop, left: -slop }} />
);
