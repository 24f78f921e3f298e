/*
 * Shows the entered profile and goals as rows of pressable items and sends them off on confirm.
 * summary turns the cache, the goals and the date order into those rows, and each item carries the
 * route of the page where its value is changed. Pressing an item dispatches a navigation there,
 * and since the values come from store selectors, an update in the store shows here at once.
 * Confirm dispatches finishSignUp, which is given goOn to lead further.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { loginPictures } from '@/app/config/pictures';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { useDateOrder } from '@/screens/shared/useDateOrder';
import { useGoOn } from '@/screens/shared/useGoOn';
import { Avatar, Icon, mixin, NavigationButtons, themes, Touchable } from '@/ui';
import { finishSignUp } from '../finishSignUp';
import { OnboardingContainer } from '../../OnboardingContainer';
import { stage3Styles } from '../../onboardingStyles';
import { RegProgressBar } from '../../RegProgressBar';
import { summary, type SummaryItem } from './summary';

/**
 * Opens the page of one item with goalsFlag set, which tells this visit from the first pass
 * through the wizard. The key is the route behind a prefix, so a route "Height" would give
 * "back-Height": distinct from the bare name, and the same each time.
 */
const change = (route: SummaryItem['route']) =>
  navigateAction(route, { routeKey: `back-${route}`, params: { goalsFlag: true } });

/** All that was entered, to look over and change before it is sent. */
export function Goals() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const goOn = useGoOn();
  const order = useDateOrder();
  // The whole slice is selected because summary takes it as a whole, so a change to any part of it
  // renders this page again.
  const cache = useSelector((state: RootState) => state.cache);
  const goals = useSelector((state: RootState) => state.local.goals);
  // There is no fallback here, so the profile has to be an object by the time this page renders.
  const { firstName, lastName } = cache.profile;
  return (
    <OnboardingContainer>
      <View style={stage3Styles.topContainer}>
        <Avatar source={cache.avatar ?? loginPictures.avatarSample} size={zoom(122)} />
        <View role="heading" style={styles.name}>
          <Text style={styles.firstName}>{firstName}</Text>
          <Text style={styles.lastName}>{lastName}</Text>
        </View>
      </View>
      <View style={[stage3Styles.contentContainer, styles.rows]}>
        {summary(cache, goals, order).map((items, row) => (
          <View key={row} style={styles.row}>
            {items.map((item) => (
              <Item key={item.route} {...item} onPress={() => dispatch(change(item.route))} />
            ))}
          </View>
        ))}
      </View>
      <View style={stage3Styles.bottomContainer}>
        <NavigationButtons
          prev
          confirm
          style={stage3Styles.navigationButtonWrap}
          onCancel={() => navigation.goBack()}
          onOK={() => void dispatch(finishSignUp(goOn))}
        />
        <RegProgressBar current={20} />
      </View>
    </OnboardingContainer>
  );
}

/**
 * One value of the summary. The accessibility label joins value and unit into one phrase. The
 * value is cut to a single line, while the unit may wrap onto a second.
 */
const Item = ({ icon, value, unit, onPress }: SummaryItem & { onPress: () => void }) => (
  <Touchable style={styles.item} accessibilityLabel={`${value} ${unit}`} onPress={onPress}>
    <Icon name={icon} size={28} color={themes.color.red} />
    <Text numberOfLines={1} style={styles.value}>
      {value}
    </Text>
    <Text numberOfLines={2} style={styles.unit}>
      {unit}
    </Text>
  </Touchable>
);

/**
 * The components read this at render, when the module has run to its end, but the styles below use
 * it at load and need it first.
 */
const { zoom } = mixin;
/**
 * Without as const, textAlign would widen to string and the two styles that spread this would no
 * longer fit the style types.
 */
const name = { lineHeight: zoom(28), textAlign: 'center' } as const;
const styles = StyleSheet.create({
  name: { marginTop: zoom(16) },
  firstName: { ...mixin.boldFont(22), ...name },
  lastName: { ...mixin.lightFont(22), ...name },
  rows: { gap: zoom(28) },
  row: { flexDirection: 'row', alignSelf: 'stretch', marginHorizontal: zoom(14) },
  item: { flex: 1, alignItems: 'center', gap: zoom(5) },
  value: { ...mixin.boldFont(18), lineHeight: zoom(24), marginTop: zoom(4) },
  unit: { ...mixin.regularFont(12, '#5d626b', 0.5), lineHeight: zoom(16), textAlign: 'center' },
});
