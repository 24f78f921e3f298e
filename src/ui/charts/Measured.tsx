import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

export interface Size {
  width: number;
  height: number;
}

interface MeasuredProps {
  style?: StyleProp<ViewStyle>;
  /** Draws once the room is known, and again when it changes. */
  children: (size: Size) => ReactNode;
}

/** A drawing as large as the room its parent gives. */
export function Measured({ style, children }: MeasuredProps) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      style={style}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width !== size?.width || layout.height !== size.height)
          setSize({ width: layout.width, height: layout.height });
      }}
    >
      {size && size.width > 0 && size.height > 0 && (
        <View style={{ position: 'absolute' }}>
          <Svg {...size}>{children(size)}</Svg>
        </View>
      )}
    </View>
  );
}
