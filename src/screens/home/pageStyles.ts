import { StyleSheet } from 'react-native';
import { globalStyles, mixin } from '@/ui';

const { zoom } = mixin;

/** A page. */
export const ownStyles = StyleSheet.create({ container: globalStyles.container });

/** A page with its content in the middle. */
export const bottomMainStyles = StyleSheet.create({
  ...ownStyles,
  contentContainer: { flex: 1, alignItems: 'center' },
});

/** The page of one value's details. */
export const summaryPageStyle = StyleSheet.create({
  ...bottomMainStyles,
  chart: { width: '100%', height: zoom(150) },
  goalWrapper: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-around' },
  datePickerWrapper: { height: zoom(65), justifyContent: 'center' },
  sampleText: { ...mixin.lightFont(22), textAlign: 'center' },
  goalProcessContainer: {},
  progressCircleWrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  achieve: { position: 'absolute', left: zoom(15), bottom: zoom(15) },
  goal: { position: 'absolute', right: zoom(15), bottom: zoom(15) },
});
