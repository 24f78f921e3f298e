/*
 * Draws a shell as a row: the list of tabs first, then the open page under its title, and a close
 * button over the top right corner if there is a way to leave. It keeps no state of its own; what
 * is open and whether the list has made room come in through the props, and presses go back out
 * through the callbacks. The page is drawn only when its name is found among the tabs and the list
 * has spread.
 */
import { Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { JustOpened } from '../basics/JustOpened';
import { Touchable } from '../basics/Touchable';
import { Icon } from '../icons/Icon';
import { SafeAreaView } from '../layout/SafeAreaView';
import { MenuProvider } from '../menu/MenuProvider';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { SideTabBar } from './SideTabBar';
import type { SideTab, SideTabConfig, SideTabPageProps } from './SideTabOptions';

interface SideTabViewProps {
  config: SideTabConfig;
  tabs: readonly SideTab[];
  shown: readonly SideTab[];
  current: string;
  page: SideTabPageProps;
  onPress: (tab: SideTab) => void;
  onLeave: (() => void) | undefined;
}

const { zoom } = mixin;
const { forceInset } = themes;

/** The list, beside it the open page under its title, and the button that leaves. */
export function SideTabView(props: SideTabViewProps) {
  const { config, tabs, current, page, onLeave } = props;
  // Without notRoot a shell takes the standard insets, keeps 20 free on the right of its page and
  // brings a menu provider; a nested one does without all three.
  const { notRoot = false, tabBarOptions } = config;
  // Looked up in tabs and not in shown, so a page stays open here even if its row is missing from
  // shown. A name that matches no tab gives undefined, and then the list stands alone.
  const open = tabs.find(({ name }) => name === current);
  // A page may set its own width for the list beside it. The page gets the rest: a column of 112
  // in a full width of 1000 leaves it 888.
  const column = open?.options.lineSpreadWidth ?? tabBarOptions.lineSpreadWidth;

  // Keyed by name, the page is mounted afresh when another one opens, so no state passes between
  // two routes that share a component. The prefix in the second key keeps the two siblings apart.
  const view = (
    <SafeAreaView
      forceInset={notRoot ? forceInset.never : forceInset.std}
      style={{ flex: 1, backgroundColor: themes.color.white }}
    >
      <View style={{ flex: 1, flexDirection: 'row', overflow: 'hidden' }}>
        <SideTabBar {...props} column={column} />
        {page.spread && open && (
          <View style={{ width: page.fullWidth - column, paddingRight: notRoot ? 0 : zoom(20) }}>
            {!open.options.noTitle && (
              <Touchable
                onPress={page.goBack}
                style={{
                  height: tabBarOptions.lineHeight,
                  marginTop: zoom(80),
                  justifyContent: 'center',
                }}
              >
                <Text
                  role="heading"
                  style={[
                    mixin.regularFont(18),
                    { lineHeight: mixin.line(18, 22), textAlign: 'left' },
                  ]}
                >
                  {open.options.tabBarLabel}
                </Text>
              </Touchable>
            )}
            <open.Page key={open.name} {...page} />
            <JustOpened key={`over ${open.name}`} />
          </View>
        )}
        {onLeave && (
          <View style={{ position: 'absolute', top: zoom(20), right: zoom(20) }}>
            <Icon
              name="set"
              size={zoom(27)}
              color={themes.color.normalTextColor}
              onPress={onLeave}
              accessibilityLabel={i18n.t('CLOSE')}
            />
          </View>
        )}
      </View>
    </SafeAreaView>
  );
  if (notRoot) return view;
  return (
    <MenuProvider backdropStyle={{ backgroundColor: themes.color.white, opacity: 0.9 }}>
      {view}
    </MenuProvider>
  );
}
