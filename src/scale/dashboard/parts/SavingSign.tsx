import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { scaleColors } from '../scaleColors';

/** Turns over a form that is being saved. The form can still be left. */
export const SavingSign = () => (
  <View style={styles.sign}>
    <ActivityIndicator size="large" color={scaleColors.mint} />
  </View>
);

const styles = StyleSheet.create({
  sign: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
    pointerEvents: 'none',
  },
});
