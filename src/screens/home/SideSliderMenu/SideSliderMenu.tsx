import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { loginPictures } from '@/app/config/pictures';
import { stateStore } from '@/app/store/stateStore';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { menuRows, sideSliderIcon } from './menuRows';

/** Who is signed in, and the products to switch between. */
export function SideSliderMenu({ defaultSelectedItem }: { defaultSelectedItem: number }) {
  const { top } = useSafeAreaInsets();
  const [{ avatar, firstName }] = useState(() => stateStore.getState().local.profile);
  const [selected, select] = useState(defaultSelectedItem);
  return (
    <View style={[styles.menu, { paddingTop: top + mixin.zoom(32) }]}>
      <Image source={avatar || loginPictures.avatarSample} style={styles.avatar} />
      <Text style={styles.name}>{firstName}</Text>
      <View role="radiogroup">
        {menuRows.map(({ index, label, open }) => (
          <Pressable
            key={index}
            role="radio"
            aria-checked={index === selected}
            style={[styles.row, index === selected && styles.selected]}
            onPress={() => {
              select(index);
              stateStore.dispatch(open);
            }}
          >
            <Image source={sideSliderIcon(index)} style={styles.icon} contentFit="contain" />
            <Text style={styles.label}>{label()}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: themes.color.white },
  avatar: {
    width: zoom(84),
    height: zoom(84),
    borderRadius: zoom(42),
    marginHorizontal: zoom(24),
  },
  name: {
    ...mixin.boldFont(20),
    lineHeight: zoom(28),
    marginHorizontal: zoom(24),
    marginTop: zoom(14),
    marginBottom: zoom(28),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zoom(16),
    height: zoom(64),
    paddingHorizontal: zoom(24),
  },
  selected: { backgroundColor: '#f1f3f6' },
  icon: { width: zoom(36), height: zoom(36) },
  label: { ...mixin.mediumFont(16), lineHeight: zoom(22) },
});
