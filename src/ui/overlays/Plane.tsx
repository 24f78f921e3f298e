import { View, type ViewProps } from 'react-native';
import { useFocusBack } from './useFocusBack';

interface PlaneProps extends ViewProps {
  covered: boolean;
}

/** The screens, or a layer over them. What is covered is out of reach for screen readers and the keyboard, too. */
export function Plane({ covered, ...rest }: PlaneProps) {
  useFocusBack(covered);
  return <View {...rest} {...(covered && outOfReach)} />;
}

const outOfReach = {
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  // For browsers, where the keyboard reaches whatever can be pressed.
  inert: true,
} as const;
