/*
 * Renders the line chart with fixed speeds and a button that leads back, so the chart can be
 * looked at without any workout data.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Button, globalStyles, LineChart } from '@/ui';

/**
 * All lie between 1.5 and 5, inside the chart's fixed limits of 1 and 6.
 */
const speeds = [3, 2, 2.3, 3.3, 3, 2.1, 2, 3, 3.1, 3.2, 3.3, 1.5, 3, 5];
/**
 * The 14 speeds twice over make 28 points.
 */
const data = [...speeds, ...speeds].map((value) => ({ value }));

/** Shows the kit's line chart by itself. */
export function LineChartDemo() {
  const navigation = useNavigation();
  return (
    <View style={globalStyles.testContainer}>
      <LineChart
        data={data}
        xAxisformat={(index) => index}
        yAxisformat={(value) => `${value} Km/h`}
        min={1}
        max={6}
        numberOfTicks={6}
        decorator
        style={{ width: 315, height: 120, marginBottom: 24 }}
      />
      <Button title="Back" onPress={() => navigation.goBack()} />
    </View>
  );
}
