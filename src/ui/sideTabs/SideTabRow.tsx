import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '../basics/Touchable';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { AnimatedIcon } from './AnimatedIcon';
import type { SideTab, SideTabConfig, SideTabPageProps } from './SideTabOptions';

interface SideTabRowProps {
  tab: SideTab;
  open: boolean;
  /** With a line under it. */
  lined: boolean;
  nested: boolean;
  sizes: SideTabConfig['tabBarOptions'];
  width: Animated.Value;
  /** 1 while the page is open, 0 while it isn't. */
  lit: Animated.Value | undefined;
  page: SideTabPageProps;
  onPress: () => void;
}

const { zoom } = mixin;
const { color } = themes;
const circle = zoom(33);

/** One page of the list: its icon, its name, and the control of those that need no page of their own. */
export function SideTabRow(props: SideTabRowProps) {
  const { tab, open, lined, nested, sizes, page, onPress } = props;
  const { tabBarColor, tabBarIconName, tabBarIconSize, tabBarLabel, extrasMode } = tab.options;
  const [unlit] = useState(() => new Animated.Value(0));
  const lit = props.lit ?? unlit;
  const between = (from: string, to: string) =>
    lit.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  // The row keeps its width while its box narrows. What is pressed is the box: a browser scrolls to what has the focus.
  const face = (
    <View style={[styles.row, { width: sizes.lineWidth, paddingLeft: nested ? 0 : zoom(13) }]}>
      <Animated.View
        style={[
          styles.circle,
          { backgroundColor: between(color.pageBackgroundColor, tabBarColor) },
        ]}
      >
        <AnimatedIcon
          name={tabBarIconName}
          size={tabBarIconSize ?? zoom(23)}
          color={between(tabBarColor, color.lightTextColor) as unknown as string}
        />
      </Animated.View>
      <Text
        numberOfLines={2}
        style={[
          mixin.regularFont(18),
          styles.label,
          { lineHeight: mixin.line(18, 22), marginLeft: zoom(nested ? 13 : 26) },
        ]}
      >
        {tabBarLabel}
      </Text>
      {extrasMode && <tab.Page {...page} />}
    </View>
  );
  return (
    <Animated.View
      style={[
        styles.clip,
        {
          width: props.width,
          height: sizes.lineHeight,
          borderBottomColor: lined ? color.gray : color.pageBackgroundColor,
        },
      ]}
    >
      {extrasMode ? (
        face
      ) : (
        <Touchable
          accessibilityLabel={tabBarLabel}
          aria-expanded={tab.options.tabBarOnPress ? undefined : open}
          onPress={onPress}
          // A ring around it would be cut off with the row.
          style={{ flex: 1, outlineOffset: -2 }}
        >
          {face}
        </Touchable>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden', borderBottomWidth: StyleSheet.hairlineWidth },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // Hebrew too stands beside its icon.
  label: { flex: 1, marginRight: zoom(4), textAlign: 'left' },
  circle: {
    width: circle,
    height: circle,
    borderRadius: circle,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
