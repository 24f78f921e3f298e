/*
 * Draws the rows of a shell's pages in a scrolling list whose widths depend on whether a page is
 * open. With none open, the rows have their full width and stand in the middle; with one open, the
 * list narrows to `column` and each row to its icon. `useSpreading` takes the widths to reach and
 * gives back the animated values, which the list and its rows share.
 */
import { Animated, ScrollView } from 'react-native';
import { mixin } from '../theme/mixin';
import type { SideTab, SideTabConfig, SideTabPageProps } from './SideTabOptions';
import { SideTabRow } from './SideTabRow';
import { useSpreading } from './useSpreading';

interface SideTabBarProps {
  config: SideTabConfig;
  tabs: readonly SideTab[];
  /**
   * The rows to draw; `tabs` also holds those that are filtered out.
   */
  shown: readonly SideTab[];
  current: string;
  /** Width of the list beside the current page. */
  column: number;
  page: SideTabPageProps;
  onPress: (tab: SideTab) => void;
}

const { zoom } = mixin;

/** The list of pages, as wide as the shell or as its icons. */
export function SideTabBar(props: SideTabBarProps) {
  const { config, tabs, shown, current, column, page, onPress } = props;
  const { notRoot = false, tabBarOptions, extraPaddingTop } = config;
  const { lineWidth, lineBorder } = tabBarOptions;
  const icon = zoom(notRoot ? 46 : 72);
  // Each row looks up its `lit` value by name. With no page open, a full width of 375 and rows of
  // 315 leave a margin of 30; with one open, a column of 100 and an icon of 72 leave 28, so the
  // icons end at the right edge of the column.
  const { moving, narrow } = useSpreading(
    tabs.map(({ name }) => name),
    page.spread ? current : undefined,
    page.spread
      ? { list: column, margin: column - icon, row: icon }
      : { list: page.fullWidth, margin: (page.fullWidth - lineWidth) / 2, row: lineWidth },
  );
  return (
    <Animated.View style={{ width: moving.list }}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingTop: extraPaddingTop ?? (notRoot ? 0 : zoom(80)),
          paddingBottom: zoom(80),
        }}
      >
        <Animated.View style={{ marginLeft: moving.margin }}>
          {shown.map((tab) => (
            <SideTabRow
              key={tab.name}
              tab={tab}
              open={page.spread && tab.name === current}
              lined={Boolean(lineBorder) && !narrow}
              nested={notRoot}
              sizes={tabBarOptions}
              width={moving.row}
              lit={moving.lit[tab.name]}
              page={page}
              onPress={() => onPress(tab)}
            />
          ))}
        </Animated.View>
      </ScrollView>
    </Animated.View>
  );
}
