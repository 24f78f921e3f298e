import { ActivityIndicator } from 'react-native';
import { themes } from '@/ui';

/** Turns for as long as something is under way. */
export const Waiting = () => (
  <ActivityIndicator role="progressbar" size="large" color={themes.color.red} />
);
