import { StyleSheet } from 'react-native';
import { mixin } from '../theme/mixin';

const { zoom } = mixin;

/** Where the axes and the plot of a chart stand. */
export const chartStyles = StyleSheet.create({
  charContainer: { flexDirection: 'row', height: zoom(120) },
  charContentContainer: { flex: 1, marginRight: 10 },
  chart: { flex: 1 },
  xAxis: { height: zoom(10), marginTop: 5, justifyContent: 'flex-end' },
  yAxis: { marginBottom: zoom(10) + 5, marginHorizontal: 10 },
});
