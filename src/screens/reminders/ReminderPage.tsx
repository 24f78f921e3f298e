/*
 * Lays out a page as a fixed title, a scrolling middle and an optional fixed bar at the bottom.
 * The buttons are placed outside the scroll view, so long content moves behind neither them nor
 * the title.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, themes } from '@/ui';
import { commonStyles } from './styles';

interface ReminderPageProps {
  title: string;
  /** Stay in sight below the content. */
  buttons?: ReactNode;
  /**
   * Applied after the common content style, so it wins where both set a property. A false value
   * changes nothing, which lets callers pass a condition.
   */
  contentStyle?: StyleProp<ViewStyle>;
}

/** The frame of the tab's pages. */
export function ReminderPage(props: PropsWithChildren<ReminderPageProps>) {
  const { title, buttons, contentStyle, children } = props;
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={commonStyles.container}>
      <View style={commonStyles.top}>
        <Text role="heading" style={commonStyles.title}>
          {title}
        </Text>
      </View>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[commonStyles.content, contentStyle]}
      >
        {children}
      </ScrollView>
      {buttons && <View style={commonStyles.bottom}>{buttons}</View>}
    </SafeAreaView>
  );
}
