import type { ComponentProps, Ref } from 'react';
import { View } from 'react-native';

/** A view that can be pictured or measured. Android would dissolve one that only lays out its children. */
export const RefView = (props: ComponentProps<typeof View> & { ref?: Ref<View> }) => (
  <View collapsable={false} {...props} />
);
