import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsPast } from '@/app/utils/useIsPast';

const DOUBLE_PRESS_MS = 300;

/** Lies over what has just come to the front: the second half of a double press was meant for what was there before. */
export const JustOpened = () =>
  !useIsPast(DOUBLE_PRESS_MS) && (
    <View testID="just opened" collapsable={false} style={StyleSheet.absoluteFill} />
  );

/** The same whenever something else comes to the front, new or uncovered. What is there first follows no press. */
export function FrontGuard({ front }: { front: string | number | undefined }) {
  const [known, setKnown] = useState({ front, changes: 0 });
  if (front !== known.front) setKnown({ front, changes: known.changes + 1 });
  return known.changes > 0 && <JustOpened key={known.changes} />;
}
