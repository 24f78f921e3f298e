import { DrawerActions, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';

/** A page with nothing but its name, and the way to the other products where there is one. */
export function PlainPage({ title, menu = false }: { title: string; menu?: boolean }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {menu && (
        <Pressable
          role="button"
          aria-label="Menu"
          style={styles.menu}
          onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        >
          {[0, 1, 2].map((bar) => (
            <View key={bar} style={styles.bar} />
          ))}
        </Pressable>
      )}
      <View style={styles.middle}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
  menu: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', gap: 5 },
  bar: { width: 20, height: 2, backgroundColor: themes.color.black },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: mixin.lightFont(24),
});
