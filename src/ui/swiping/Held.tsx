import { View, type ViewProps } from 'react-native';

export interface HeldProps extends ViewProps {
  isHeld: boolean;
}

/** While it is held, nothing in it takes a press. */
export const Held = ({ isHeld, ...rest }: HeldProps) => (
  <View pointerEvents={isHeld ? 'box-only' : 'auto'} {...rest} />
);
