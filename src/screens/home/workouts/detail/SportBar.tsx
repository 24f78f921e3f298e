/*
 * Draws the coloured head of a workout's page: a sign of loading, the title with its date, which
 * can be pressed, and the share icon. The store's sportLoad decides whether that icon opens a menu
 * or is only a faint picture. A choice in the menu goes to the page through onShare, and the page
 * does the navigating.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { WorkoutDetails } from '@/app/store/types/activity';
import type { RootState } from '@/app/store/types/RootState';
import {
  GradientView,
  i18n,
  Icon,
  Menu,
  MenuOption,
  MenuOptions,
  MenuTrigger,
  mixin,
  screenStyles,
  themes,
  Touchable,
} from '@/ui';
import { useMenu } from '@/ui/menu/MenuContext';
import { TurningSign } from '../../header/RefreshSign';
import { INK } from './Statistics';

/**
 * HistorySport passes this on to the SportShare screen as a param, so a new kind has to be known
 * there too.
 */
export type ShareType = 'socials' | 'community';

const { zoom } = mixin;
const { white } = themes.color;

interface SportBarProps {
  bar: WorkoutDetails['bar'];
  onTitlePress: () => void;
  onShare: (shareType: ShareType) => void;
}

/** The head of a workout's page. Nothing is shared before the page is whole. */
export function SportBar({ bar, onTitlePress, onShare }: SportBarProps) {
  // One flag drives both the turning sign and the share button, so they change together.
  const isLoading = useSelector(({ control }: RootState) => control.sportLoad > 0);
  // The same element serves both states, so the icon keeps its size and place when the loading
  // ends. Only what is around it changes: a half transparent View that takes no press, or the
  // trigger of the menu.
  const share = <Icon name="share" size={40} color={white} />;
  // Both sides have the same fixed width, which keeps the title in the middle of the bar whatever
  // they hold.
  return (
    <GradientView colors={bar.color} end={[1, 0]} style={styles.bar}>
      <View style={styles.side}>
        <TurningSign isReading={isLoading} />
      </View>
      <Touchable onPress={onTitlePress} style={styles.middle}>
        <Text style={styles.title}>{bar.title}</Text>
        <Text style={styles.date}>{bar.period}</Text>
      </Touchable>
      <View style={styles.side}>
        {isLoading ? (
          <View style={styles.waiting}>{share}</View>
        ) : (
          <Menu>
            <MenuTrigger accessibilityLabel={i18n.t('share')}>{share}</MenuTrigger>
            <MenuOptions style={styles.menu}>
              <ShareChoices color={bar.color[1]} onShare={onShare} />
            </MenuOptions>
          </Menu>
        )}
      </View>
    </GradientView>
  );
}

/**
 * What the open menu shows. It is a component of its own because useMenu has to be called below
 * the Menu, and SportBar itself stands above it.
 */
function ShareChoices({ color, onShare }: { color?: string } & Pick<SportBarProps, 'onShare'>) {
  const { closeMenu } = useMenu();
  // The icon beside the choices closes the menu without sharing. It takes the darker of the bar's
  // two colours, as white wouldn't show on a light ground.
  return (
    <>
      <View style={styles.choices}>
        <MenuOption style={styles.choice} onSelect={() => onShare('socials')}>
          <Text style={styles.choiceText}>{'SHARE ON\nTHE SOCIALS'}</Text>
        </MenuOption>
        <View style={styles.line} />
        <MenuOption style={styles.choice} onSelect={() => onShare('community')}>
          <Text style={styles.choiceText}>{'SHARE ON QUILLMOR\nCOMMUNITY'}</Text>
        </MenuOption>
      </View>
      <Icon
        name="share"
        size={zoom(30)}
        color={color}
        accessibilityLabel={i18n.t('CLOSE')}
        onPress={closeMenu}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: zoom(64) },
  side: { alignItems: 'center', width: 64 },
  waiting: { opacity: 0.5 },
  middle: { flex: 1, alignItems: 'center' },
  title: { ...mixin.boldFont(24, white), lineHeight: zoom(30) },
  date: { ...mixin.mediumFont(10, white), lineHeight: zoom(14) },
  menu: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    width: screenStyles.width / 2,
    paddingRight: 8,
  },
  choices: { flex: 1, paddingLeft: 12 },
  choice: { minHeight: 52, paddingHorizontal: 0 },
  choiceText: { ...mixin.mediumFont(12, INK), lineHeight: zoom(17) },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: '#c8c8c9' },
});
