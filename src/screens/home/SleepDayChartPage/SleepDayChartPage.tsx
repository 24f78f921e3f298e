import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Button, globalStyles, SleepDayChart } from '@/ui';

const stages = [
  { key: 1, percent: 15, color: '#054cdb' },
  { key: 2, percent: 20, color: '#8c00f9' },
  { key: 3, percent: 25, color: '#054cdb' },
  { key: 4, percent: 5, color: '#4dd4f4' },
  { key: 5, percent: 5, color: '#8c00f9' },
  { key: 6, percent: 30, color: '#4dd4f4' },
];

/** Shows the dial of a night by itself. */
export function SleepDayChartPage() {
  const navigation = useNavigation();
  return (
    <View style={globalStyles.testContainer}>
      <SleepDayChart
        width={300}
        height={300}
        startAngle={45}
        endAngle={265}
        total={7}
        data={stages}
      />
      <Button title="Back" onPress={() => navigation.goBack()} />
    </View>
  );
}
