import { StyleSheet, View } from 'react-native';
import { useIsPast } from '@/app/utils/useIsPast';

const DOUBLE_PRESS_MS = 300;

/** Lies over a page that has just opened: the second half of a double press was meant for the page before. */
export const JustOpened = () =>
  !useIsPast(DOUBLE_PRESS_MS) && (
    <View testID="just opened" collapsable={false} style={StyleSheet.absoluteFill} />
  );
